import type { ComponentRef } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { isIOS } from '../helpers/device';

/** Where a change of the text has left the caret. Unknown if the phone is still to move it, or keeps it in place itself. */
export function caretOf({ nativeEvent }: TextInputChangeEvent): number | undefined {
  const caret = nativeEvent.selection?.end;
  // Android says so of a text that a password manager has filled in, and then puts the caret at its end.
  return caret === 0 && !isIOS ? undefined : caret;
}

export const putCaret = (entry: ComponentRef<typeof TextInput> | null, place: number) =>
  entry?.setSelection(place, place);
