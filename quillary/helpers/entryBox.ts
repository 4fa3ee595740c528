import type { ComponentRef, RefObject } from 'react';
import type { TextInput, ViewProps } from 'react-native';

type Entry = RefObject<ComponentRef<typeof TextInput> | null>;

/** For the box around an entry: a touch anywhere in it opens the entry. */
export const opens = (entry: Entry, editable = true): ViewProps => ({
  onStartShouldSetResponder: () => editable,
  onResponderRelease: () => entry.current?.focus(),
});

/** Phones leave the focus where it is while something else is pressed. */
export const afterPress = (run: () => void) => run();
