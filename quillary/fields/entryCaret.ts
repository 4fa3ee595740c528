import type { ComponentRef } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Where a change of the text has left the caret. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent): number | undefined => nativeEvent.selection?.end;

export const putCaret = (entry: ComponentRef<typeof TextInput> | null, place: number) =>
  entry?.setSelection(place, place);
