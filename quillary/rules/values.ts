import { comparing } from '../events/compare';
import { toDate } from '../helpers/dates';
import type { Condition } from '../types';

/** The kinds of value that a condition may ask for. An empty date counts as a date. */
const kindsOfValue = new Map<unknown, (value: unknown) => boolean>([
  ['string', (value) => typeof value === 'string'],
  ['boolean', (value) => typeof value === 'boolean'],
  ['number', (value) => typeof value === 'number' || value === null],
  ['date', (value) => !value || toDate(value) !== undefined],
  ['array', Array.isArray],
]);

export const isOfKind = (kind: unknown, value: unknown) => kindsOfValue.get(kind)?.(value) ?? false;

/** No date counts as the instant 0; a missing value compares with nothing. */
function toInstant(value: unknown): number | undefined {
  if (value === undefined) return undefined;
  return value ? toDate(value)?.getTime() : 0;
}

/** Compares in the way of the condition's kind of value: dates by their day. */
export const compare = ({ typeValue, operator }: Condition, left: unknown, right: unknown) =>
  typeValue === 'date' ? comparing(toInstant(left), operator, toInstant(right)) : comparing(left, operator, right);

/** The value of a chosen option; what is no option stays as it is. */
export const optionValue = (option: unknown): unknown =>
  typeof option === 'object' && option !== null && 'value' in option ? option.value : option;
