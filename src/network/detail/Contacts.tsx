import { StyleSheet, View } from 'react-native';
import { Sans } from '../../components';
import { SvgIcon } from '../../ui/icons';
import { applyAlpha, type ColourState, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import type { PrestadorDetalhe } from '../provider/types';
import { formatListaContatos } from './format';

export function Contacts({ detalhe }: { detalhe: PrestadorDetalhe }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.panel}>
      {formatListaContatos(detalhe).map(({ id, icon, values }) => (
        <View key={id} style={styles.row}>
          <SvgIcon name={icon} width={20} height={20} fill={styles.icon.color} />
          <Sans style={styles.value}>{values.join('\n')}</Sans>
        </View>
      ))}
    </View>
  );
}

const getStyles = (state: ColourState) => {
  const color = getCorPrimariaAplicacao(state);
  return StyleSheet.create({
    panel: { gap: 14, padding: 15, borderRadius: 10, backgroundColor: applyAlpha(color, 8) },
    row: { flexDirection: 'row', gap: 12 },
    icon: { color },
    /** A browser would keep a long address on one line. */
    value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 21 },
  });
};
