import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Talvez } from '../../core/types';
import { Sans } from '../text/Sans';
import { useStyles } from '../theme';

interface LabelledValueProps {
  label: string;
  value: Talvez<string>;
  /** The screen's own styles. */
  look: { row?: ViewStyle; label: TextStyle; value?: TextStyle };
}

/** A label at the left and its value at the right. A screen reader reads them together. */
export function LabelledValue({ label, value, look }: LabelledValueProps) {
  const styles = useStyles(getStyles);
  return (
    <View accessible style={[styles.row, look.row]}>
      <Sans style={look.label}>{label}</Sans>
      <Sans style={[styles.value, look.value]}>{value}</Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: 20 },
    value: { flex: 1, fontSize: 14, textAlign: 'right' },
  });
