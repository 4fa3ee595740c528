import { useState } from 'react';
import type { FieldData } from '../types';
import { punctuate, readNumber, showNumber } from './amount';
import { keyboardOf, MAX_LENGTH } from './entrySettings';
import { TextBox } from './TextBox';
import type { Change } from './takeIn';
import type { TextFieldProps } from './types';

/** Whether the caret now stands before zeros that begin the number, as when its first digit was deleted. */
const beginsWithZeros = ({ entered, behind }: Change) =>
  /^\D*0/.test(behind) && !/[1-9]/.test(entered.slice(0, entered.length - behind.length));

/** In an amount the field writes the separators itself. */
const hasTypedSeparator = ({ entered }: Change, data: FieldData = {}) =>
  !Number(data.precision) && /[.,]/.test(entered);

/** A whole number, or an amount whose separators write themselves. */
export function InputNumberComponent(props: TextFieldProps) {
  const { component } = props;
  const { data } = component;
  // Without its zeros, 104 would become 24 when the 1 is deleted to type a 2. Without its comma, 72,5 would become 725.
  const [typed, setTyped] = useState('');
  const isTyped = readNumber(typed, data) === data?.currentValue;

  return (
    <TextBox
      {...props}
      text={isTyped ? typed : showNumber(data)}
      write={(text) => punctuate(text, data)}
      takeIn={(change) => {
        const isKept = beginsWithZeros(change) || hasTypedSeparator(change, data);
        setTyped(isKept ? punctuate(change.entered, data) : '');
        return readNumber(change.entered, data);
      }}
      onBlurComponent={() => {
        setTyped('');
        props.onBlurComponent();
      }}
      entry={{ keyboardType: 'numeric', ...keyboardOf(component), maxLength: MAX_LENGTH }}
    />
  );
}
