/** A slider from 0 to `max`. It fills the rest of its row. */
export interface SliderProps {
  value: number;
  max: number;
  color?: string;
  /** The label for screen readers. */
  label: string;
  /** Called when the member moves it, not when `value` changes. */
  onChange: (value: number) => void;
}
