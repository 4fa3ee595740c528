/*
 * Draws a survey button in one of two variants: filled with the primary colour and light text, or
 * light with coloured text. Both have a border in the primary colour.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Sans } from '../../ui';
import { fixed } from '../../ui/colors';
import { readable } from '../../ui/readable';

interface ButtonProps {
  children: string;
  onPress(): void;
  primaryColor: string;
  variant: 'primary' | 'secondary';
  /** Ignores presses, but looks the same. */
  waits?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Button({ children, onPress, primaryColor, variant, waits = false, style }: ButtonProps) {
  const isPrimary = variant === 'primary';
  const colours = { borderColor: primaryColor, backgroundColor: isPrimary ? primaryColor : fixed.light };
  // The handler itself drops a press while waits is set, and aria-disabled tells a screen reader
  // so without a change in the look. The caller's style comes last and therefore wins over the
  // button's own.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-disabled={waits}
      onPress={() => waits || onPress()}
      style={[styles.button, colours, style]}
    >
      <Sans
        font="SemiBold"
        maxFontSizeMultiplier={1.5}
        style={[styles.label, { color: isPrimary ? fixed.light : readable(primaryColor) }]}
      >
        {children}
      </Sans>
    </TouchableOpacity>
  );
}

/**
 * With flex: 1, two buttons in a row share its width. A minimum height instead of a fixed one
 * leaves room for enlarged text.
 */
const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 50, justifyContent: 'center', borderWidth: 1, borderRadius: 10 },
  label: { fontSize: 16, textAlign: 'center' },
});
