import type { Field } from '../types';
import { readDate, toDate } from './dates';
import { maskAgain } from './mask';

/**
 * Converts a value from outside to the one that the field would hold if the member had typed it. Dates may come in the
 * field's format or as plain digits, and masked texts without the mask's punctuation.
 */
export function toEntry({ type, data, inputMask }: Field, value: unknown): unknown {
  if (type === 'datepicker') return readDate(value, data?.outputFormat) || (toDate(value) ? value : readDate(value));
  const isText = typeof value === 'string' || typeof value === 'number';
  return type === 'text' && inputMask && isText ? maskAgain(String(value), inputMask) : value;
}
