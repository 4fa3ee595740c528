import { comparing } from '../events/compare';
import { toDate } from '../helpers/dates';
import type { Condition } from '../types';

/** The types that a condition's `typeValue` can require. An empty date is a date too. */
const kindsOfValue = new Map<unknown, (value: unknown) => boolean>([
  ['string', (value) => typeof value === 'string'],
  ['boolean', (value) => typeof value === 'boolean'],
  ['number', (value) => typeof value === 'number' || value === null],
  ['date', (value) => !value || toDate(value) !== undefined],
  ['array', Array.isArray],
]);

export const isOfKind = (kind: unknown, value: unknown) => kindsOfValue.get(kind)?.(value) ?? false;

/** An empty date counts as the time 0; a missing value can't be compared. */
function toInstant(value: unknown): number | undefined {
  if (value === undefined) return undefined;
  return value ? toDate(value)?.getTime() : 0;
}

/** Compares in the way of the condition's kind of value: dates by their day. */
export const compare = ({ typeValue, operator }: Condition, left: unknown, right: unknown) =>
  typeValue === 'date' ? comparing(toInstant(left), operator, toInstant(right)) : comparing(left, operator, right);

/** The value of a chosen option. Anything that is not an option is returned unchanged. */
export const optionValue = (option: unknown): unknown =>
  typeof option === 'object' && option !== null && 'value' in option ? option.value : option;
