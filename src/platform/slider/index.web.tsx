import type { SliderProps } from './types';

/** The browser's own, which a keyboard can move too. */
export const Slider = ({ value, max, color, label, onChange }: SliderProps) => (
  <input
    type="range"
    step="any"
    value={value}
    max={max}
    disabled={max === 0}
    aria-label={label}
    onChange={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
    style={{ flex: 1, minWidth: 0, height: 44, margin: 0, accentColor: color }}
  />
);
