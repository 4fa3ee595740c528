import type { TextInputProps } from 'react-native';
import { flatFields } from '../events/fields';
import { isIOS } from '../helpers/device';
import type { Field, FormState } from '../types';

/** Used if neither the field nor its mask sets a limit. */
export const MAX_LENGTH = 255;

/** Keyboards by a field's `inputType`; any other name gives the default one. */
const keyboards = new Map<string | undefined, TextInputProps>([
  ['number', { keyboardType: 'numeric' }],
  ['email', { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' }],
  ['numberPunctuation', { keyboardType: isIOS ? 'numbers-and-punctuation' : 'number-pad' }],
  ['url', isIOS ? { keyboardType: 'url', autoCapitalize: 'none' } : {}],
]);

export const keyboardOf = ({ inputType }: Field): TextInputProps => keyboards.get(inputType) ?? {};

/**
 * What the phone may fill in. In a form with one password, this is the current password and the text before it is the
 * login. In a form with two, they are a new password, and a third before them is the current one.
 */
export function autofillOf({ key, type }: Field, form: FormState | undefined): TextInputProps['autoComplete'] {
  const entries = flatFields(form?.components ?? []).filter((field) => ['text', 'password'].includes(field.type));
  const passwords = entries.filter((field) => field.type === 'password');
  const isCurrent = passwords.length !== 2 && passwords[0]?.key === key;
  if (type === 'password') return isCurrent ? 'current-password' : 'new-password';
  const next = entries[entries.findIndex((field) => field.key === key) + 1];
  return passwords.length === 1 && next?.type === 'password' ? 'username' : undefined;
}
