import { StyleSheet, View, type ViewProps } from 'react-native';
import { useStyles } from '../theme';

interface BoxProps extends ViewProps {
  /** Fills the parent. */
  flex?: boolean;
}

export function Row({ flex, style, ...props }: BoxProps) {
  const styles = useStyles(getStyles);
  return <View {...props} style={[styles.row, flex && styles.flex, style]} />;
}

export function Col({ flex, style, ...props }: BoxProps) {
  const styles = useStyles(getStyles);
  return <View {...props} style={[styles.col, flex && styles.flex, style]} />;
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    col: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
    flex: { flex: 1 },
  });
