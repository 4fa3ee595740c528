import { useState } from 'react';
import { mask } from '../helpers/mask';
import { getFormState } from '../store';
import { autofillOf, keyboardOf, MAX_LENGTH } from './entrySettings';
import { Description } from './Messages';
import { TextBox } from './TextBox';
import type { TextFieldProps } from './types';

/** One line of text, with or without a mask. */
export function InputTextComponent(props: TextFieldProps) {
  const { component, idForm, onChangeText } = props;
  const { data, inputMask, inputType, validate } = component;
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const write = (value: string) => (inputMask ? mask(value, inputMask) : value);
  // Keyboards add a blank after a word that they complete, and an address has none.
  const isAddress = inputType === 'email' || validate?.predefined === 'email';

  return (
    <TextBox
      {...props}
      text={write(String(data?.currentValue ?? ''))}
      write={write}
      onText={(typed) => onChangeText(isAddress ? typed.replace(/\s/g, '') : write(typed))}
      footer={<Description {...props} numberOfLines={2} />}
      entry={{
        ...keyboardOf(component),
        ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
        maxLength: validate?.maxLength || inputMask?.length || MAX_LENGTH,
      }}
    />
  );
}
