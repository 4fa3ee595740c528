import { useState } from 'react';
import type { TextInputProps } from 'react-native';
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
  const limit = validate?.maxLength || inputMask?.length || MAX_LENGTH;
  const entry: TextInputProps = {
    ...keyboardOf(component),
    ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
  };
  const takeIn = chooseTakeIn();

  function chooseTakeIn(): ((change: Change, limit: number) => string) | undefined {
    // Where the keyboard begins with a small letter, a capital one is the member's own.
    const asksWho = getFormState(idForm)?.isAccess && !entry.autoCapitalize;
    if (inputType === 'email' || validate?.predefined === 'email') return asksWho ? takeInIdentity : takeInAddress;
    if (inputMask) return (change) => write(takeInMasked(change, inputMask, limit));
    if (inputType === 'number') return takeInNumber;
    if (autoComplete === 'username') return takeInLogin;
    return asksWho ? takeInIdentity : undefined;
  }

  return (
    <TextBox
      {...props}
      text={text}
      write={write}
      takeIn={takeIn && ((change) => takeIn(change, limit))}
      footer={<Description {...props} numberOfLines={2} />}
      // The phone would cut a pasted text before `takeIn` has dropped what doesn't belong to it.
      entry={{ ...entry, maxLength: takeIn ? MAX_LENGTH : limit }}
    />
  );
}
