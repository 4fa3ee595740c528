type Comparison = (left: never, right: never) => boolean;

// Loose comparison, as on the server: a number equals its text, and texts are ordered by character code.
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

/** Compares two plain values; an unknown operator gives false. Records and lists equal only themselves. */
export function comparing(left: unknown, operator: unknown, right: unknown): boolean {
  if (isRecord(left) || isRecord(right)) return operator === (left === right ? '==' : '!=');
  return comparisons.get(operator)?.(left as never, right as never) ?? false;
}

/** Compares the time too, so pass the start of each day to compare days. */
export const comparingDate = (left: Date, operator: unknown, right: Date) =>
  comparing(left.getTime(), operator, right.getTime());

/** Whether there is a value; 0 and false count as one. */
export const isGiven = (value: unknown) => value !== '' && value !== null && value !== undefined;

/** Whether a field is filled in. */
export function validateValueByType(value: unknown): boolean {
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  if (typeof value === 'number') return !Number.isNaN(value);
  // The answer "no" may have the value 0 or false.
  if (typeof value === 'object' && value !== null) {
    return 'value' in value && isGiven(value.value);
  }
  return value === true;
}

/** Whether two JSON values have the same content. */
export const isSameValue = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);
