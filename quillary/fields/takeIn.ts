import { isPhoneMask, withoutCountryCode } from '../helpers/mask';
import { predefinedValidators } from '../validation/validators';

/**
 * Cuts an entry to its limit by dropping new characters, not those that were there. The input's own `maxLength` would do
 * the same, but before a pasted number has lost its spaces, its punctuation and its country code.
 */
function cut(entered: string, shown: string, limit: number): string {
  let start = 0;
  while (start < shown.length && entered[start] === shown[start]) start++;
  let after = 0;
  while (after < shown.length - start && entered.at(-1 - after) === shown.at(-1 - after)) after++;
  return entered.slice(0, Math.max(start, limit - after)) + entered.slice(entered.length - after);
}

/** What a field without a mask takes in. */
export function takeIn(entered: string, shown: string, limit: number): string {
  return entered.length > limit ? cut(entered, shown, limit) : entered;
}

/** The same for a number. If it is too long, only its digits count, but an amount such as "72,5" keeps its comma. */
export function takeInNumber(entered: string, shown: string, limit: number): string {
  const number = entered.replace(/\s/g, '');
  if (number.length <= limit || /,\d/.test(number)) return takeIn(number, shown, limit);
  return takeIn(number.replace(/\D/g, ''), shown.replace(/\D/g, ''), limit);
}

/**
 * What a login's name takes in. It may be a number, an e-mail address, or a name with spaces of its own, even after a few
 * digits.
 */
export function takeInLogin(entered: string, shown: string, limit: number): string {
  const bare = entered.replace(/\s/g, '');
  if (/^[\d./-]{5,}$/.test(bare)) return takeInNumber(bare, shown, limit);
  return takeIn(predefinedValidators.email(bare) ? bare : entered, shown, limit);
}

/** Whether a whole number was pasted, and not something added to the one that is shown. */
function isWhole(entered: string, shown: string): boolean {
  const [beginning] = /^\D*\d/.exec(shown) ?? [];
  return !beginning || !entered.startsWith(beginning);
}

/** What a field with a mask takes in, before the mask adds its punctuation. */
export function takeInMasked(entered: string, shown: string, mask: string, limit = mask.length): string {
  const bare = (text: string) => text.replace(/[a-z]/i.test(mask) ? /[^a-z\d]/gi : /\D/g, '');
  const places = mask.slice(0, limit).replace(/[^#a-z\d]/gi, '').length;
  const number = isPhoneMask(mask) && isWhole(entered, shown) ? withoutCountryCode(entered) : entered;
  return bare(number).length > places ? cut(bare(number), bare(shown), places) : entered;
}
