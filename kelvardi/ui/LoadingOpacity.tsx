import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { applyAlpha, colors } from './colors';

interface LoadingOpacityProps {
  /** Of the spinner; the platform's own without it. */
  color?: string;
  /** Of the white veil, in percent. */
  opacity?: number;
}

/** Lies over its whole parent, and takes every touch. */
export const LoadingOpacity = ({ color, opacity = 80 }: LoadingOpacityProps) => (
  <View
    accessibilityViewIsModal
    onStartShouldSetResponder={() => true}
    style={[StyleSheet.absoluteFill, styles.overlay, { backgroundColor: applyAlpha(colors.light, opacity) }]}
  >
    <ActivityIndicator size="large" color={color} accessibilityLabel="Carregando" />
  </View>
);

const styles = StyleSheet.create({ overlay: { zIndex: 10, alignItems: 'center', justifyContent: 'center' } });
