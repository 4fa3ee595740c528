import { withoutCountryCode } from '../helpers/mask';

/**
 * What a changed text leaves of a phone number's entry, in place of the phone's own limit: that would cut a number with
 * the country's code before the code can be taken off. Like the phone's, it cuts what was put in, not what was there.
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
