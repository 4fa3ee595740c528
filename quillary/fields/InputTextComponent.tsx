import { useState } from 'react';
import { mask } from '../helpers/mask';
import { getFormState } from '../store';
import { autofillOf, keyboardOf, MAX_LENGTH } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import { takeIn, takeInLogin, takeInMasked, takeInNumber } from './takeIn';
import type { TextFieldProps } from './types';

/** One line of text, with or without a mask. */
export function InputTextComponent(props: TextFieldProps) {
  const { component, idForm, onChangeText } = props;
  const { data, inputMask, inputType, validate } = component;
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const write = (value: string) => (inputMask ? mask(value, inputMask) : value);
  const text = write(String(data?.currentValue ?? ''));
  const limit = validate?.maxLength || inputMask?.length || MAX_LENGTH;
  // Keyboards add a space after a completed word, but an e-mail address has none.
  const isAddress = inputType === 'email' || validate?.predefined === 'email';
  const isNumber = inputType === 'number';
  const isLogin = autoComplete === 'username';

  function take(typed: string): string {
    if (isAddress) return takeIn(typed.replace(/\s/g, ''), text, limit);
    if (inputMask) return write(takeInMasked(typed, text, inputMask, limit));
    if (isNumber) return takeInNumber(typed, text, limit);
    return isLogin ? takeInLogin(typed, text, limit) : typed;
  }

  return (
    <TextBox
      {...props}
      text={text}
      write={write}
      onText={(typed) => onChangeText(take(typed))}
      footer={<Description {...props} numberOfLines={2} />}
      entry={{
        ...keyboardOf(component),
        ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
        // The phone would cut a pasted text before `take` has dropped what doesn't belong to it.
        maxLength: isAddress || isNumber || isLogin || inputMask ? MAX_LENGTH : limit,
      }}
    />
  );
}
