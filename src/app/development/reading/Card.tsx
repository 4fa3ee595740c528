import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getColors, useStyles } from '../../../ui/theme';

export function Card({ children }: PropsWithChildren) {
  const styles = useStyles(getStyles);
  return <View style={styles.card}>{children}</View>;
}

const getStyles = () =>
  StyleSheet.create({
    card: { marginHorizontal: 15, marginBottom: 12, borderRadius: 8, backgroundColor: getColors().cinzaF6 },
  });
