/*
 * Draws a survey's text question, in one line or several, as a tinted box within a `Frame`. Both
 * exported widgets hand their props to one shared component and differ in `multiline`. The text
 * lives with the caller: each change goes out through `onChangeText` and returns as
 * `currentValue`, while the component itself keeps just whether the box has had the focus.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { MAX_TEXT_SIZE } from '../../../src/platform/text/size';
import { opens } from '../../helpers/entryBox';
import { useEntryName } from '../../helpers/useEntryName';
import { Sans } from '../../ui';
import { readable } from '../../ui/readable';
import { Frame } from './Frame';
import { shadesOf } from './shades';
import type { WidgetProps } from './types';

interface InputProps extends WidgetProps {
  /** The small title above the text, after the field has first had the focus. */
  inputTitle?: string;
  onChangeText(text: string): void;
}

export const Input = (props: InputProps) => <TextField {...props} multiline={false} />;

export const TextArea = (props: InputProps) => <TextField {...props} multiline />;

function TextField({ inputTitle, onChangeText, multiline, ...widget }: InputProps & { multiline: boolean }) {
  const { title, primaryColor, errorColor, error, currentValue } = widget;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // Ties the heading in the `Frame` to the entry: one half gives the heading's id, the other is
  // spread on the `TextInput`.
  const name = useEntryName(title ?? '');
  // Goes from false to true at the first focus and never back, so the small title stays after the
  // member leaves the field.
  const [hadFocus, setHadFocus] = useState(false);
  const { accent, tint, text, hint } = shadesOf(error ? errorColor : primaryColor);
  // The bottom border has the tint until the first focus or an error. Its width stays the same, so
  // the change of colour moves nothing.
  const colours = { backgroundColor: tint, borderColor: tint, borderBottomColor: hadFocus || error ? accent : tint };
  return (
    <Frame {...widget} headingId={name.title.nativeID} errorLine="below">
      <View {...opens(input)} style={[styles.box, hadFocus && styles.focused, colours]}>
        {hadFocus && (
          <Sans aria-hidden numberOfLines={1} style={[styles.title, { color: text }]}>
            {inputTitle}
          </Sans>
        )}
        <TextInput
          ref={input}
          value={String(currentValue ?? '')}
          onChangeText={onChangeText}
          onFocus={() => setHadFocus(true)}
          multiline={multiline}
          {...name.entry}
          placeholder="Digite..."
          placeholderTextColor={hint}
          selectionColor={primaryColor}
          maxFontSizeMultiplier={MAX_TEXT_SIZE}
          style={[styles.entry, multiline ? styles.lines : styles.line, { color: readable(primaryColor) }]}
        />
      </View>
    </Frame>
  );
}

/**
 * Without the title: 2 × 19 padding + 20 text (24 less 2 × 2 margin) + 2 border = 60. With it: 2 ×
 * 9 + 16 + 4 + 20 + 2 = 60.
 */
const styles = StyleSheet.create({
  // The paddings make one line 60 high, with the small title as well as without it.
  box: { minHeight: 60, paddingHorizontal: 15, paddingVertical: 19, borderWidth: 1, borderRadius: 4 },
  focused: { paddingVertical: 9 },
  title: { marginBottom: 4, fontSize: 12, lineHeight: 16 },
  entry: { padding: 0, fontFamily: 'OpenSans-Regular', fontSize: 16, outlineStyle: 'solid', outlineWidth: 0 },
  // The negative margin lets the text reach into the padding.
  line: { minHeight: 24, marginVertical: -2 },
  lines: { height: 140, textAlignVertical: 'top' },
});
