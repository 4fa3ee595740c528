import { StyleSheet, View } from 'react-native';
import { getTextoVinculoContrato } from '../../../core/config/selectors';
import { formatDefaultDate } from '../../../core/helpers/dates';
import { findContractByID } from '../../../core/member';
import { getContratos } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import type { Talvez } from '../../../core/types';
import { DashedRule } from '../../../ui/layout';
import { Sans } from '../../../ui/text';
import { getColors, useStyles } from '../../../ui/theme';
import { formatValor } from '../amounts';
import { exibirAtualizacaValor, exibirDataPagamento } from '../rules';
import type { DetalheDebito } from '../types';

/** Dates, amounts and names of a bill, and what the operator has to add. */
export function Facts({ debito }: { debito: DetalheDebito }) {
  const styles = useStyles(getStyles);
  const textoVinculo = useSelector(getTextoVinculoContrato);
  const contrato = findContractByID(useSelector(getContratos), debito.numeroContrato);
  const isAtualizado = exibirAtualizacaValor(debito);
  return (
    <>
      <View style={styles.facts}>
        <Fact label="Vencimento" value={formatDefaultDate(debito.dataVencimento)} />
        {exibirDataPagamento(debito) && <Fact label="Pago em" value={formatDefaultDate(debito.dataPagamento)} />}
        <Fact label={isAtualizado ? 'Valor atualizado' : 'Valor'} value={formatValor(debito.valor)} />
        <Fact label="Tipo" value={debito.tipoCobranca?.descricao} />
        <Fact label="Cedente" value={debito.cedenteNome} />
        <Fact label="Titular" value={contrato?.dadosTitular?.nome} />
        <Fact
          label={textoVinculo}
          value={[contrato?.descricaoContrato, contrato?.numeroContrato].filter(Boolean).join(' - ')}
        />
      </View>
      <DashedRule />
      {isAtualizado && (
        <>
          <View style={styles.facts}>
            <Fact label="Vencimento original" value={formatDefaultDate(debito.atualizacaoValor?.vencimentoOriginal)} />
            <Fact label="Valor original" value={formatValor(debito.atualizacaoValor?.valorOriginal)} />
          </View>
          <DashedRule />
        </>
      )}
      {Boolean(debito.observacao) && (
        <View style={styles.note}>
          <Sans style={styles.label}>Observações</Sans>
          <Sans style={styles.noteText}>{debito.observacao}</Sans>
        </View>
      )}
    </>
  );
}

function Fact({ label, value }: { label: string; value: Talvez<string> }) {
  const styles = useStyles(getStyles);
  return (
    <View accessible style={styles.fact}>
      <Sans style={styles.label}>{label}</Sans>
      <Sans style={styles.value}>{value}</Sans>
    </View>
  );
}

const getStyles = () => {
  const { cinza55, cinzaF6 } = getColors();
  return StyleSheet.create({
    facts: { gap: 12 },
    fact: { flexDirection: 'row', gap: 20 },
    label: { fontSize: 12, lineHeight: 20, color: cinza55 },
    value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
    note: { gap: 2, padding: 15, borderRadius: 10, backgroundColor: cinzaF6 },
    noteText: { fontSize: 14, lineHeight: 20 },
  });
};
