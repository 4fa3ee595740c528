import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useColors } from './colors';

/**
 * Covers its parent while something loads. Touches pass through: the one that leaves a field starts that field's event,
 * and must still reach its target.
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
