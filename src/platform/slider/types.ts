/** Runs from 0 to `max`, and takes the rest of its row. */
export interface SliderProps {
  value: number;
  max: number;
  color?: string;
  /** What a screen reader says. */
  label: string;
  /** Called when the member moves it, not when `value` changes. */
  onChange: (value: number) => void;
}
