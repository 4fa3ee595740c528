import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FontFace, Sans } from '../../../ui/text';
import { useStyles } from '../../../ui/theme';

interface ColumnsProps {
  /** The first column. */
  children?: ReactNode;
  /** False leaves the column empty. */
  servico: string | false;
  coparticipacao: string;
  font?: FontFace;
  fontSize?: number;
}

/** With larger text an amount would not fit its quarter of a narrow phone. */
const MAX_TEXT_SCALE = 1.15;

/** A row of the statement's table, which screen readers read as a whole. */
export function Columns({ children, servico, coparticipacao, font, fontSize = 13 }: ColumnsProps) {
  const styles = useStyles(getStyles);
  return (
    <View accessible style={styles.row}>
      <View style={styles.half}>{children}</View>
      <Sans font={font} maxFontSizeMultiplier={MAX_TEXT_SCALE} style={[styles.quarter, { fontSize }]}>
        {servico}
      </Sans>
      <Sans font={font} maxFontSizeMultiplier={MAX_TEXT_SCALE} style={[styles.quarter, { fontSize }]}>
        {coparticipacao}
      </Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
    half: { width: '50%' },
    quarter: { width: '25%', textAlign: 'right' },
  });
