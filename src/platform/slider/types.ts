/** Runs from 0 to `max`, and takes the rest of its row. */
export interface SliderProps {
  value: number;
  max: number;
  color?: string;
  /** What a screen reader says. */
  label: string;
  /** For each move of the member's, never for a new `value`. */
  onChange: (value: number) => void;
}
