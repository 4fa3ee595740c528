/*
 * Shows an error message beside an icon, and gives the same text to a `LiveRegion` as an alert, so
 * that what is seen and what is announced can't differ.
 */
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../../src/platform/liveRegion/LiveRegion';
import { IconError, Sans } from '../../ui';
import { readable } from '../../ui/readable';

export function LabelError({ errorColor, text }: { errorColor: string; text?: string }) {
  // `||` rather than `??`, so an empty text also gives way to the default message.
  const message = text || 'Campo obrigatório';
  return (
    <LiveRegion says={[message]} role="alert" style={styles.row}>
      <IconError fill={errorColor} width={20} height={20} />
      <Sans style={[styles.text, { color: readable(errorColor) }]}>{message}</Sans>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1, fontSize: 14 },
});
