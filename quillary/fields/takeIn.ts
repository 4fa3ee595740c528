import { withoutCountryCode } from '../helpers/mask';

/**
 * Cuts a phone number to its limit by dropping new digits, not those that were there. The input's own `maxLength` would
 * do the same, but cut a pasted number before its country code can be removed.
 */
export function takeIn(entered: string, shown: string, limit: number): string {
  let start = 0;
  while (start < shown.length && entered[start] === shown[start]) start++;
  const isWhole = !/\d/.test(entered.slice(0, start));
  if (entered.length <= limit || (isWhole && withoutCountryCode(entered) !== entered)) return entered;

  let after = 0;
  while (after < shown.length - start && entered.at(-1 - after) === shown.at(-1 - after)) after++;
  return entered.slice(0, Math.max(start, limit - after)) + entered.slice(entered.length - after);
}
