import type { Field } from '../types';
import { writeDate } from './dates';
import { mask } from './mask';

/** The value that a field sends; nothing when it has none. */
export function setOutputFormat({ type, data, inputMask, sendMask }: Field): unknown {
  const value = data?.currentValue;
  if (type === 'checkbox-single') return Boolean(value);
  // The number 0 is an answer.
  if (!value && value !== 0) return undefined;
  if (inputMask && !sendMask && typeof value !== 'object') return mask(String(value), inputMask, false);
  return type === 'datepicker' ? writeDate(value, data?.outputFormat) : value;
}
