import type { Field } from '../types';
import { readDate, toDate } from './dates';
import { maskAgain } from './mask';

/**
 * Makes a value from outside what the field would hold if the member had typed it. A date comes in the field's format,
 * or as digits if it was sent through a mask; a text that was sent through a mask comes without the mask's characters.
 */
export function toEntry({ type, data, inputMask }: Field, value: unknown): unknown {
  if (type === 'datepicker') return readDate(value, data?.outputFormat) || (toDate(value) ? value : readDate(value));
  const isText = typeof value === 'string' || typeof value === 'number';
  return type === 'text' && inputMask && isText ? maskAgain(String(value), inputMask) : value;
}
