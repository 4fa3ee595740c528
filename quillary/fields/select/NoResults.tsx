import { StyleSheet } from 'react-native';
import { Sans, useColors } from '../../ui';

export const NO_RESULTS = 'Nenhum resultado encontrado.\nTente outros termos.';

export function NoResults({ idForm }: { idForm: string }) {
  const { text } = useColors(idForm);
  return (
    <Sans accessibilityLiveRegion="polite" style={[styles.text, { color: text.help }]}>
      {NO_RESULTS}
    </Sans>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, textAlign: 'center' } });
