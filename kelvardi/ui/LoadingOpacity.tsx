import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { applyAlpha, colors } from './colors';

interface LoadingOpacityProps {
  /** Colour of the spinner; by default the platform's own. */
  color?: string;
  /** Opacity of the white layer, in percent. */
  opacity?: number;
}

/** Covers its whole parent and blocks all touches. */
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
