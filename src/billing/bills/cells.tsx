import { StyleSheet, View } from 'react-native';
import { formatDefaultDate } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import type { Numerico, Talvez } from '../../core/types';
import { Sans, type SansProps } from '../../ui/text';
import { getColors, useStyles } from '../../ui/theme';
import { formatValorMonetario } from '../copayment/model/amounts';
import type { Debito, Valor } from './types';

/** Which date or amount the operator wants shown. */
const Exibicao = { original: 1, atualizado: 2, ambos: 3 } as const;

/** Larger text would break an amount into two lines, because a cell has only a third of a narrow card. */
const MAX_TEXT_SCALE = 1.15;

const showsOriginal = (exibicao: number) => exibicao === Exibicao.original || exibicao === Exibicao.ambos;
const showsAtualizado = (exibicao: number) => exibicao === Exibicao.atualizado || exibicao === Exibicao.ambos;

const dateText = (data: Talvez<string>) => formatDefaultDate(data) || '-';
const amountText = (valor: Valor) => (valor === undefined ? '-' : formatValorMonetario(valor));

/** The three cells share a row in equal parts. */
export function SituacaoItem({ item: { situacao } }: { item: Debito }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.cell}>
      <Labelled label="Situação" font="SemiBold" color={situacao?.cor}>
        {situacao?.descricao}
      </Labelled>
    </View>
  );
}

export function VencimentoItem({ item, exibicaoVencimento }: { item: Debito; exibicaoVencimento?: Numerico }) {
  const styles = useStyles(getStyles);
  const exibicao = toNumber(exibicaoVencimento, Exibicao.original);
  return (
    <View style={styles.cell}>
      {showsOriginal(exibicao) && <Labelled label="Vencimento">{dateText(item.dataVencimento)}</Labelled>}
      {showsAtualizado(exibicao) && (
        <Labelled label="Venc. atualizado" font="SemiBold">
          {dateText(item.dataVencimentoAtualizado)}
        </Labelled>
      )}
    </View>
  );
}

export function ValorItem({ item, exibicaoValor }: { item: Debito; exibicaoValor?: Numerico }) {
  const styles = useStyles(getStyles);
  const exibicao = toNumber(exibicaoValor, Exibicao.original);
  return (
    <View style={styles.cell}>
      {showsOriginal(exibicao) && (
        <Labelled label="Valor" font={exibicao === Exibicao.ambos ? 'Regular' : 'SemiBold'}>
          {amountText(item.valor)}
        </Labelled>
      )}
      {showsAtualizado(exibicao) && (
        <Labelled label="Valor atualizado" font="SemiBold">
          {amountText(item.valorAtualizado)}
        </Labelled>
      )}
    </View>
  );
}

function Labelled({
  label,
  color,
  ...value
}: Pick<SansProps, 'font' | 'children'> & { label: string; color?: string }) {
  const styles = useStyles(getStyles);
  return (
    <View>
      <Sans maxFontSizeMultiplier={MAX_TEXT_SCALE} style={styles.label}>
        {label}
      </Sans>
      <Sans {...value} maxFontSizeMultiplier={MAX_TEXT_SCALE} style={[styles.value, color ? { color } : null]} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    cell: { flex: 1, gap: 10 },
    label: { fontSize: 11, color: getColors().cinza55 },
    value: { marginTop: 2, fontSize: 12 },
  });
