import { readNumber, showNumber } from './amount';
import { keyboardOf, MAX_LENGTH } from './entrySettings';
import { TextBox } from './TextBox';
import type { TextFieldProps } from './types';

/** A whole number, or an amount whose separators write themselves. */
export function InputNumberComponent(props: TextFieldProps) {
  const { component } = props;
  const { data } = component;
  return (
    <TextBox
      {...props}
      text={showNumber(data)}
      write={(typed) => showNumber({ ...data, currentValue: readNumber(typed, data) })}
      takeIn={({ entered }) => readNumber(entered, data)}
      entry={{ keyboardType: 'numeric', ...keyboardOf(component), maxLength: MAX_LENGTH }}
    />
  );
}
