/*
 * Puts a bar with a close and a next button above the iOS keyboard, and draws nothing on other
 * platforms.
 */
import { InputAccessoryView, Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { isIOS } from '../helpers/device';
import { Sans, useColors } from '../ui';

interface KeyboardBarProps {
  /**
   * A text input shows this bar when its `inputAccessoryViewID` is the same text, so two bars on
   * one screen need different ids.
   */
  id: string;
  idForm: string;
  /**
   * The bar doesn't move the focus itself; the caller decides which field is next.
   */
  onNext(): void;
}

/** The keyboards of iOS lack a key that closes them, and the numeric ones a return key. */
export function KeyboardBar({ id, idForm, onNext }: KeyboardBarProps) {
  // Hooks have to run in the same order at each render, so this one stands before the early
  // return.
  const { text, light, line } = useColors(idForm);
  if (!isIOS) return null;
  const button = (title: string, onPress: () => void) => (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Sans font="SemiBold" style={{ color: text.title }}>
        {title}
      </Sans>
    </TouchableOpacity>
  );
  return (
    <InputAccessoryView nativeID={id}>
      <View style={[styles.bar, { backgroundColor: light, borderTopColor: line }]}>
        {button('Fechar', () => Keyboard.dismiss())}
        {button('Próximo', onNext)}
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', borderTopWidth: StyleSheet.hairlineWidth },
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
});
