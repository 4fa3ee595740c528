/*
 * Shows a banner when the current network quality has a warning, and nothing otherwise. The hook
 * renders it again when the quality changes, so the banner comes and goes by itself.
 */
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { IconNoConnection, Text } from '../ui';
import { type Quality, useNetworkQuality } from './quality';

/**
 * `null` means no banner. `CHECKING` has it, so no warning flashes up before the first network
 * state is known. The `Record` type makes the compiler demand an entry here when a `Quality` is
 * added.
 */
const warnings: Record<Quality, string | null> = {
  OPTIMAL: null,
  CHECKING: null,
  OFFLINE: 'Você está offline',
  POOR: 'Conexão instável. O envio pode falhar',
  FAIR: 'O envio por dados móveis (3G/4G) pode ser instável. Para evitar falhas no envio, prefira utilizar uma conexão Wi-Fi.',
};

const amber = { text: '#894B00', background: '#FEFCE8', border: '#FDC700' };

/** Warns of a connection over which uploads are likely to fail. */
export function ConnectionAlert() {
  const warning = warnings[useNetworkQuality()];
  if (!warning) return null;
  return (
    <LiveRegion says={[warning]} role="alert" style={styles.banner}>
      <IconNoConnection fill={amber.text} width={20} height={20} />
      <Text style={styles.text}>{warning}</Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: amber.border,
    backgroundColor: amber.background,
  },
  text: { flex: 1, fontSize: 12, fontWeight: 'bold', color: amber.text },
});
