/*
 * Shows a warning icon beside a text and gives that text to a `LiveRegion` as an alert.
 */
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { useColors } from './colors';
import { IconWarning } from './icons';
import { Sans } from './Sans';

/** Says that a part of a form needs a newer version of the application. */
export function VersionNotice({ idForm, text }: { idForm: string; text: string }) {
  // The icon takes the alert colour as the form sets it, the text its readable variant from the
  // same palette.
  const colors = useColors(idForm);
  return (
    <LiveRegion says={[text]} role="alert" style={styles.notice}>
      <IconWarning fill={colors.alert} width={20} height={20} />
      <Sans style={[styles.text, { color: colors.text.alert }]}>{text}</Sans>
    </LiveRegion>
  );
}

/**
 * `flex: 1` gives the text the width left by the icon, so that long notices wrap.
 */
const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 4, marginBottom: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 21 },
});
