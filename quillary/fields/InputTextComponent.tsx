import { useState } from 'react';
import { isPhoneMask, mask } from '../helpers/mask';
import { getFormState } from '../store';
import { autofillOf, keyboardOf, MAX_LENGTH } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import { takeIn } from './takeIn';
import type { TextFieldProps } from './types';

/** One line of text, with or without a mask. */
export function InputTextComponent(props: TextFieldProps) {
  const { component, idForm, onChangeText } = props;
  const { data, inputMask, inputType, validate } = component;
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const write = (value: string) => (inputMask ? mask(value, inputMask) : value);
  const text = write(String(data?.currentValue ?? ''));
  const limit = validate?.maxLength || inputMask?.length || MAX_LENGTH;
  const isPhone = isPhoneMask(inputMask);
  // Keyboards add a space after a completed word, but an e-mail address has none.
  const isAddress = inputType === 'email' || validate?.predefined === 'email';

  function onText(typed: string) {
    if (isAddress) return onChangeText(typed.replace(/\s/g, ''));
    onChangeText(write(isPhone ? takeIn(typed, text, limit) : typed));
  }

  return (
    <TextBox
      {...props}
      text={text}
      write={write}
      onText={onText}
      footer={<Description {...props} numberOfLines={2} />}
      entry={{
        ...keyboardOf(component),
        ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
        maxLength: isPhone ? MAX_LENGTH : limit,
      }}
    />
  );
}
