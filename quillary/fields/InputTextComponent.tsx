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
  const { data, inputMask, validate } = component;
  const [autoComplete] = useState(() => autofillOf(component, getFormState(idForm)));
  const shown = (value: string) => (inputMask ? mask(value, inputMask) : value);
  const text = shown(String(data?.currentValue ?? ''));

  const change = (typed: string) => {
    const next = shown(typed);
    // Taking off a character that the mask itself brings takes off the typed one before it.
    onChangeText(next === text && typed.length < text.length ? shown(typed.slice(0, -1)) : next);
  };

  return (
    <TextBox
      {...props}
      text={text}
      onText={change}
      footer={<Description {...props} numberOfLines={2} />}
      entry={{
        ...keyboardOf(component),
        ...(autoComplete && { autoComplete, autoCapitalize: 'none', autoCorrect: false }),
        maxLength: validate?.maxLength || inputMask?.length || MAX_LENGTH,
      }}
    />
  );
}
