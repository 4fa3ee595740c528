/*
 * Gives the read formats one shared layout: a small, light label with whatever lines they pass as
 * children stacked beneath it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sans } from '../ui';

/** A field's label over its value. */
export const Block = ({ label, children }: PropsWithChildren<{ label?: string }>) => (
  <View style={styles.block}>
    <Sans font="Light" style={styles.label}>
      {label}
    </Sans>
    {children}
  </View>
);

const styles = StyleSheet.create({ block: { gap: 2 }, label: { fontSize: 11 } });
