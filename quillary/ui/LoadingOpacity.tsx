import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useColors } from './colors';

/**
 * Covers its parent while something loads. Touches pass through: leaving a field by touching a button starts the
 * field's event, and the button must still get that touch.
 */
export function LoadingOpacity({ idForm }: { idForm: string }) {
  const { primary, dark } = useColors(idForm);
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <ActivityIndicator size="large" color={primary || dark} accessibilityLabel="Carregando" />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
