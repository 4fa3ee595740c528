import { useState } from 'react';
import { punctuate, readNumber, showNumber } from './amount';
import { keyboardOf, MAX_LENGTH } from './entrySettings';
import { TextBox } from './TextBox';
import type { Change } from './takeIn';
import type { TextFieldProps } from './types';

/** Whether the caret now stands before zeros that begin the number, as when its first digit was deleted. */
const beginsWithZeros = ({ entered, behind }: Change) =>
  /^\D*0/.test(behind) && !/[1-9]/.test(entered.slice(0, entered.length - behind.length));

/** A whole number, or an amount whose separators write themselves. */
export function InputNumberComponent(props: TextFieldProps) {
  const { component } = props;
  const { data } = component;
  // Without its zeros, 104 would become 24 when the 1 is deleted to type a 2.
  const [left, setLeft] = useState('');
  const isLeft = left && Object.is(readNumber(left, data), data?.currentValue);

  return (
    <TextBox
      {...props}
      text={isLeft ? left : showNumber(data)}
      write={(typed) => punctuate(typed, data)}
      takeIn={(change) => {
        setLeft(beginsWithZeros(change) ? punctuate(change.entered, data) : '');
        return readNumber(change.entered, data);
      }}
      onBlurComponent={() => {
        setLeft('');
        props.onBlurComponent();
      }}
      entry={{ keyboardType: 'numeric', ...keyboardOf(component), maxLength: MAX_LENGTH }}
    />
  );
}
