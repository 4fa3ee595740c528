/*
 * Draws one line of text and picks, from the field's definition and the form, the function that
 * cleans what is typed. The mask is applied when the value is shown and again when an entry is
 * taken in, so here the separators are part of the value, unlike in the date field. Fields that
 * need no cleaning leave `takeIn` undefined.
 */
import { useState } from 'react';
import { mask } from '../helpers/mask';
import { getFormState } from '../store';
import { autofillOf, keyboardOf, MAX_LENGTH } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import { type Change, takeInAddress, takeInIdentity, takeInLogin, takeInMasked, takeInNumber } from './takeIn';
import type { TextFieldProps } from './types';

/** One line of text, with or without a mask. */
export function InputTextComponent(props: TextFieldProps) {
  const { component, idForm } = props;
  const { data, inputMask, inputType, validate } = component;
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const write = (value: string) => (inputMask ? mask(value, inputMask) : value);
  const text = write(String(data?.currentValue ?? ''));
  // The field's own limit comes first, then the length of the mask, separators included: '##/##'
  // gives 5. A limit of 0 is skipped.
  const limit = validate?.maxLength || inputMask?.length || MAX_LENGTH;
  // The call may stand above the function, but not above `inputType`, `inputMask`, `validate` and
  // `autoComplete`, which it reads at once.
  const takeIn = chooseTakeIn();

  // The first match wins, so the order matters: a masked field with `inputType` 'number' follows
  // its mask, and a login field on an access form gets `takeInLogin`.
  function chooseTakeIn(): ((change: Change, limit: number) => string) | undefined {
    if (inputType === 'email') return takeInAddress;
    if (inputMask) return (change) => write(takeInMasked(change, inputMask, limit));
    if (inputType === 'number') return takeInNumber;
    if (autoComplete === 'username') return takeInLogin;
    if (getFormState(idForm)?.isAccess) return takeInIdentity;
    return validate?.predefined === 'email' ? takeInAddress : undefined;
  }

  return (
    <TextBox
      {...props}
      text={text}
      write={write}
      takeIn={takeIn && ((change) => takeIn(change, limit))}
      footer={<Description {...props} numberOfLines={2} />}
      entry={{
        ...keyboardOf(component),
        ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
        // The phone would cut a pasted text before `takeIn` has dropped what doesn't belong to it.
        maxLength: takeIn ? MAX_LENGTH : limit,
      }}
    />
  );
}
