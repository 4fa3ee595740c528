import NativeSlider from '@react-native-community/slider';
import { type AccessibilityActionEvent, Platform, View } from 'react-native';
import type { SliderProps } from './types';

const PlainSlider = ({ value, max, color, label, onChange }: SliderProps) => (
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

/** Of the whole, for each swipe of the screen reader. */
const STEP = 0.1;

/** React Native takes the screen reader's swipes before the library's slider sees them. */
function AdjustableSlider(props: SliderProps) {
  const { value, max, label, onChange } = props;
  const adjust = ({ nativeEvent }: AccessibilityActionEvent) => {
    const step = (nativeEvent.actionName === 'increment' ? STEP : -STEP) * max;
    onChange(Math.min(Math.max(value + step, 0), max));
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ text: `${Math.round((100 * value) / (max || 1))}%` }}
      // With `accessibilityActions` too, VoiceOver would read out their names, which are English.
      onAccessibilityAction={adjust}
      aria-disabled={max === 0}
      style={{ flex: 1 }}
    >
      <PlainSlider {...props} />
    </View>
  );
}

export const Slider = Platform.OS === 'ios' ? AdjustableSlider : PlainSlider;
