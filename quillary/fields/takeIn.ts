import { isPhoneMask, withoutCountryCode } from '../helpers/mask';
import { predefinedValidators } from '../validation/validators';

/** A change of a field's text by the member. */
export interface Change {
  entered: string;
  /** The text before the change. */
  shown: string;
  /** What now stands behind the caret. Nothing of it is new. */
  behind: string;
}

const mapChange = ({ entered, shown, behind }: Change, edit: (text: string) => string): Change => ({
  entered: edit(entered),
  shown: edit(shown),
  behind: edit(behind),
});

/**
 * What a field without a mask takes in. It drops new characters, not those that were there. The input's own `maxLength`
 * would do the same, but before a pasted number has lost its spaces, its punctuation and its country code.
 */
export function takeIn({ entered, shown, behind }: Change, limit: number): string {
  if (entered.length <= limit) return entered;
  let kept = 0;
  while (kept < shown.length - behind.length && entered[kept] === shown[kept]) kept++;
  const before = entered.slice(0, entered.length - behind.length);
  return before.slice(0, Math.max(kept, limit - behind.length)) + behind;
}

/** The digits of the longest phone number, with its area code. */
const PHONE_DIGITS = 11;

/**
 * A number or an address has no spaces, but keyboards add one after a completed word. Contacts and web pages hold
 * invisible marks, and a hyphen that doesn't end a line.
 */
const toPlain = (text: string) =>
  text.replace(/[\s\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, '').replace(/\u2011/g, '-');

/** The same for a number. If it is too long, only its digits count, but an amount such as "72,5" keeps its comma. */
export function takeInNumber(change: Change, limit: number): string {
  const number = mapChange(change, toPlain);
  if (number.entered.startsWith('+') && limit >= PHONE_DIGITS) number.entered = withoutCountryCode(number.entered);
  if (number.entered.length <= limit || /,\d/.test(number.entered)) return takeIn(number, limit);
  return takeIn(
    mapChange(number, (text) => text.replace(/\D/g, '')),
    limit,
  );
}

export const takeInAddress = (change: Change, limit: number) => takeIn(mapChange(change, toPlain), limit);

/**
 * What a login's name takes in. It may be a number, an e-mail address, or a name with spaces of its own, even after a few
 * digits.
 */
export function takeInLogin(change: Change, limit: number): string {
  const bare = toPlain(change.entered);
  if (/^[\d./-]{5,}$/.test(bare)) return takeInNumber(change, limit);
  return predefinedValidators.email(bare) ? takeInAddress(change, limit) : takeIn(change, limit);
}

/**
 * The same where the field may also ask for a person's name, so that the keyboard begins with a capital letter. It would
 * make another e-mail address.
 */
export function takeInIdentity(change: Change, limit: number): string {
  const text = takeInLogin(change, limit);
  return /^[A-Z][^A-Z]*$/.test(text) && predefinedValidators.email(text) ? text.toLowerCase() : text;
}

/** Whether a whole number was pasted, and not something added to the one that is shown. */
function isWhole({ entered, shown }: Change): boolean {
  const [beginning] = /^\D*\d/.exec(shown) ?? [];
  return !beginning || !entered.startsWith(beginning);
}

/** What a field with a mask takes in, before the mask adds its punctuation. */
export function takeInMasked(change: Change, mask: string, limit = mask.length): string {
  const bare = (text: string) => text.replace(/[a-z]/i.test(mask) ? /[^a-z\d]/gi : /\D/g, '');
  const places = mask.slice(0, limit).replace(/[^#a-z\d]/gi, '').length;
  const entered = isPhoneMask(mask) && isWhole(change) ? withoutCountryCode(change.entered) : change.entered;
  const typed = mapChange({ ...change, entered }, bare);
  return typed.entered.length > places ? takeIn(typed, places) : change.entered;
}
