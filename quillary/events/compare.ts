type Comparison = (left: never, right: never) => boolean;

// The server compares loosely: a number equals its text, and texts are ordered by their characters.
// biome-ignore-start lint/suspicious/noDoubleEquals: see above
const comparisons = new Map<unknown, Comparison>([
  ['==', (left, right) => left == right],
  ['!=', (left, right) => left != right],
  ['>=', (left, right) => left >= right],
  ['<=', (left, right) => left <= right],
  ['>', (left, right) => left > right],
  ['<', (left, right) => left < right],
]);
// biome-ignore-end lint/suspicious/noDoubleEquals: see above

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Compares two plain values; an operator outside the six gives false. Records and lists equal only themselves. */
export function comparing(left: unknown, operator: unknown, right: unknown): boolean {
  if (isRecord(left) || isRecord(right)) return operator === (left === right ? '==' : '!=');
  return comparisons.get(operator)?.(left as never, right as never) ?? false;
}

/** As precise as the dates given: for calendar days, give the start of each day. */
export const comparingDate = (left: Date, operator: unknown, right: Date) =>
  comparing(left.getTime(), operator, right.getTime());

/** Whether a field's value counts as given. */
export function validateValueByType(value: unknown): boolean {
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  if (typeof value === 'number') return !Number.isNaN(value);
  if (typeof value === 'object' && value !== null) return 'value' in value && Boolean(value.value);
  return value === true;
}
