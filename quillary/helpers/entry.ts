import type { Field } from '../types';
import { readDate, toDate } from './dates';
import { maskAgain } from './mask';

/**
 * A value from outside as the field would hold it had the member typed it. A date has the field's own format, but one
 * that was sent through a mask is just its digits; a text through a mask comes without the mask's characters.
 */
export function toEntry({ type, data, inputMask }: Field, value: unknown): unknown {
  if (type === 'datepicker') return readDate(value, data?.outputFormat) || (toDate(value) ? value : readDate(value));
  const isText = typeof value === 'string' || typeof value === 'number';
  return type === 'text' && inputMask && isText ? maskAgain(String(value), inputMask) : value;
}
