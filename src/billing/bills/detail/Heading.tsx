import { StyleSheet, View } from 'react-native';
import { Sans } from '../../../ui/text';
import { getColors, useStyles } from '../../../ui/theme';
import { getValor } from '../amounts';
import type { DetalheDebito } from '../types';

/** What the bill is for, how much it is and where it stands. */
export function Heading({ debito: { descricao, valor, situacao } }: { debito: DetalheDebito }) {
  const styles = useStyles(getStyles);
  const { inteiro, centavos } = getValor(valor);
  return (
    <View>
      {Boolean(descricao) && (
        <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
          {descricao}
        </Sans>
      )}
      <View style={styles.row}>
        <Sans font="SemiBold" style={styles.amount}>
          {`R$ ${inteiro},`}
          <Sans font="SemiBold" style={styles.cents}>
            {centavos}
          </Sans>
        </Sans>
        <View style={styles.situation}>
          <Sans style={styles.label}>Situação</Sans>
          <Sans font="Bold" style={[styles.state, { color: situacao?.cor || getColors().preto00 }]}>
            {situacao?.descricao}
          </Sans>
        </View>
      </View>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    title: { marginBottom: 10, fontSize: 22 },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
    amount: { fontSize: 32 },
    cents: { fontSize: 20 },
    situation: { alignItems: 'flex-end' },
    label: { fontSize: 12, color: getColors().cinza55 },
    state: { fontSize: 15 },
  });
