import { withoutCountryCode } from '../helpers/mask';

/**
 * Cuts a changed phone number to its limit. The entry's own limit would cut a number with the country's code before the
 * code can be removed. Like that limit, this cuts what was put in, not what was there.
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
