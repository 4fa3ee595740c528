import NativeSlider from '@react-native-community/slider';
import type { SliderProps } from './types';

export const Slider = ({ value, max, color, label, onChange }: SliderProps) => (
  <NativeSlider
    tapToSeek
    value={value}
    // Android divides by the maximum, so it may not be 0.
    maximumValue={max || 1}
    disabled={max === 0}
    minimumTrackTintColor={color}
    thumbTintColor={color}
    accessibilityLabel={label}
    onValueChange={onChange}
    style={{ flex: 1, height: 44 }}
  />
);
