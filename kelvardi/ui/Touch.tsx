/*
 * Wraps `Pressable` and puts the pressed style last, so that its opacity wins over the caller's
 * while the finger is down.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** A button that dims under the finger. */
export const Touch = ({ style, ...props }: Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
