import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Sans } from '../../ui';
import { readable } from '../../ui/readable';
import { Frame } from './Frame';
import { shadesOf } from './shades';
import type { WidgetProps } from './types';

interface InputProps extends WidgetProps {
  /** Stands small above the text once the field has had the focus. */
  inputTitle?: string;
  onChangeText(text: string): void;
}

export const Input = (props: InputProps) => <TextField {...props} multiline={false} />;

export const TextArea = (props: InputProps) => <TextField {...props} multiline />;

function TextField({ inputTitle, onChangeText, multiline, ...widget }: InputProps & { multiline: boolean }) {
  const { title, primaryColor, errorColor, error, currentValue } = widget;
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const [hadFocus, setHadFocus] = useState(false);
  const { accent, tint, text, hint } = shadesOf(error ? errorColor : primaryColor);
  const colours = { backgroundColor: tint, borderColor: tint, borderBottomColor: hadFocus || error ? accent : tint };
  return (
    <Frame {...widget} errorLine="below">
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => input.current?.focus()}
        style={[styles.box, hadFocus && styles.focused, colours]}
      >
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
          accessibilityLabel={title}
          placeholder="Digite..."
          placeholderTextColor={hint}
          selectionColor={primaryColor}
          style={[styles.entry, multiline ? styles.lines : styles.line, { color: readable(primaryColor) }]}
        />
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  // The border is part of the inner space, so that one line is 60 high in both looks.
  box: { minHeight: 60, paddingHorizontal: 15, paddingVertical: 19, borderWidth: 1, borderRadius: 4 },
  focused: { paddingVertical: 9 },
  title: { marginBottom: 4, fontSize: 12, lineHeight: 16 },
  entry: { padding: 0, fontFamily: 'OpenSans-Regular', fontSize: 16, outlineStyle: 'solid', outlineWidth: 0 },
  // Its text may reach a little into the inner space.
  line: { minHeight: 24, marginVertical: -2 },
  lines: { height: 140, textAlignVertical: 'top' },
});
