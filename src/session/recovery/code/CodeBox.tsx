import { type ComponentRef, type Ref, useId, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { getFontFamily } from '../../../ui/text';
import { applyAlpha, type ColourState, getColors, getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import { KeyboardBar } from './KeyboardBar';

interface CodeBoxProps extends Omit<TextInputProps, 'onFocus'> {
  ref: Ref<ComponentRef<typeof TextInput>>;
  value: string;
  onFocus: () => void;
  /** The keyboard's "next" key, or that of the bar over it. */
  onNext: () => void;
  /** The backspace key, with nothing left to delete here. */
  onBackInEmptyBox: () => void;
}

/** Holds one character of the code. */
export function CodeBox({ onFocus, onNext, onBackInEmptyBox, ...props }: CodeBoxProps) {
  const styles = useStyles(getStyles);
  const [focused, setFocused] = useState(false);
  // iOS ties a bar to one entry only.
  const barId = useId();
  return (
    <>
      <TextInput
        {...props}
        maxLength={1}
        // A touch on a full box is meant to replace what is in it.
        selectTextOnFocus
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={onNext}
        inputAccessoryViewID={barId}
        onFocus={() => {
          setFocused(true);
          onFocus();
        }}
        onBlur={() => setFocused(false)}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === 'Backspace' && !props.value) onBackInEmptyBox();
        }}
        style={[styles.box, focused && styles.focused, !props.editable && styles.locked]}
      />
      <KeyboardBar id={barId} onNext={onNext} />
    </>
  );
}

const getStyles = (state: ColourState) => {
  const primary = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    box: {
      flex: 1,
      maxWidth: 56,
      minWidth: 0,
      height: 64,
      padding: 0,
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: 10,
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontFamily: getFontFamily('SemiBold'),
      fontSize: 30,
      textAlign: 'center',
      color: primary,
      backgroundColor: applyAlpha(primary, 8),
    },
    focused: { borderColor: primary },
    locked: { borderColor: 'transparent', backgroundColor: getColors().cinzaEE },
  });
};
