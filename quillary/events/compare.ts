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

/** 0 and false are values too. */
export const isGiven = (value: unknown) => value !== '' && value !== null && value !== undefined;

/** Whether a field's value counts as given. */
export function validateValueByType(value: unknown): boolean {
  if (typeof value === 'string' || Array.isArray(value)) return value.length > 0;
  if (typeof value === 'number') return !Number.isNaN(value);
  // The answer "no" may have the value 0 or false.
  if (typeof value === 'object' && value !== null) {
    return 'value' in value && isGiven(value.value);
  }
  return value === true;
}

/** Whether two values from JSON hold the same. */
export const isSameValue = (a: unknown, b: unknown) => a === b || JSON.stringify(a) === JSON.stringify(b);
