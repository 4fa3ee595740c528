import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTextSize } from '../../../platform/text/size';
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

/**
 * A row of the statement's table, which screen readers read as a whole. With larger texts the amounts stand below the
 * first column.
 */
export function Columns({ children, servico, coparticipacao, font, fontSize = 13 }: ColumnsProps) {
  const styles = useStyles(getStyles);
  const minWidth = 140 * useTextSize();
  return (
    <View accessible style={styles.row}>
      <View style={styles.half}>{children}</View>
      <View style={[styles.half, styles.amounts, { minWidth }]}>
        <Sans font={font} style={[styles.amount, { fontSize }]}>
          {servico}
        </Sans>
        <Sans font={font} style={[styles.amount, { fontSize }]}>
          {coparticipacao}
        </Sans>
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 15 },
    half: { width: '50%', flexGrow: 1 },
    amounts: { flexDirection: 'row' },
    amount: { width: '50%', textAlign: 'right' },
  });
