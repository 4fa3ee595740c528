/*
 * Shows the centred message for a search without matches, and hands the same text to a live region
 * for screen readers.
 */
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../../src/platform/liveRegion/LiveRegion';
import { Sans, useColors } from '../../ui';

export const NO_RESULTS = 'Nenhum resultado encontrado.\nTente outros termos.';

/**
 * The message breaks into two lines at its `\n`.
 */
export function NoResults({ idForm }: { idForm: string }) {
  const { text } = useColors(idForm);
  return (
    <LiveRegion says={[NO_RESULTS]}>
      <Sans style={[styles.text, { color: text.help }]}>{NO_RESULTS}</Sans>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, textAlign: 'center' } });
