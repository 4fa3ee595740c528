import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { mensagensPadrao } from '../../core/messages';
import { useStyles } from '../theme';

/** The frame for the blocks of a skeleton. Screen readers treat them as one element. */
export function SkeletonPage({ fullWidth, children }: PropsWithChildren<{ fullWidth?: boolean }>) {
  const styles = useStyles(getStyles);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={mensagensPadrao.carregando}
      style={[styles.page, !fullWidth && styles.margins]}
    >
      {children}
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ page: { flex: 1, overflow: 'hidden' }, margins: { paddingHorizontal: 15 } });
