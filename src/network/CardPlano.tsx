import { StyleSheet, View } from 'react-native';
import type { Talvez } from '../core/types';
import { SvgIcon } from '../ui/icons';
import { Sans } from '../ui/text';
import { getColors, useStyles } from '../ui/theme';
import { TintedCard } from './TintedCard';
import type { PlanoOperadora } from './types';

/** Without an action the card only names its plan. */
export function CardPlano({ item, onPress }: { item: PlanoOperadora; onPress?: () => void }) {
  const styles = useStyles(getStyles);
  const registro = [item.registro_plano_ANS, item.classificacao_fins_comercializacao].filter(Boolean).join(' - ');
  const situacao = item.situacao_plano_comercializacao;
  return (
    <TintedCard onPress={onPress}>
      <Sans font="Bold" style={styles.title}>
        {item.descricao}
      </Sans>
      {Boolean(registro) && <Sans style={styles.line}>{registro}</Sans>}
      {Boolean(situacao) && <Sans style={styles.line}>{situacao}</Sans>}
      <Holders names={item.beneficiarios} />
    </TintedCard>
  );
}

/** Who of the family holds a plan. */
export function Holders({ names }: { names: Talvez<string> }) {
  const styles = useStyles(getStyles);
  if (!names) return null;
  return (
    <View style={styles.holders}>
      <SvgIcon name="group" width={16} height={16} fill={styles.names.color} />
      <Sans style={styles.names}>{names}</Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    title: { fontSize: 14 },
    line: { fontSize: 12 },
    holders: { flexDirection: 'row', gap: 6, marginTop: 5 },
    names: { flex: 1, fontSize: 12, color: getColors().cinza55 },
  });
