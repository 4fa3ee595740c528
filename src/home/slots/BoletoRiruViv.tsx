import { StyleSheet, View } from 'react-native';
import type { Debito, ListaDebitos } from '../../billing';
import { SituacaoItem, ValorItem, VencimentoItem } from '../../billing/bills/cells';
import { EnumSituacaoBoleto } from '../../billing/bills/types';
import { Button, Sans } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { openList, openStack } from '../../core/functionalities/openStack';
import { asList } from '../../core/helpers/values';
import { getContratos } from '../../core/member/slice';
import type { Contrato } from '../../core/member/types';
import { useSelector } from '../../core/store';
import type { Numerico, Talvez } from '../../core/types';
import { CardStatusContainer } from '../../ui/lists/CardStatusContainer';
import { mapSectionListByContrato } from '../../ui/lists/sectionsByContrato';
import { useStyles } from '../../ui/theme';
import { CardCarousel } from '../frame/CardCarousel';
import { SlotFrame } from '../frame/SlotFrame';
import { useSlot } from '../frame/useSlot';
import type { SlotProps } from '../types';

const known: string[] = Object.values(EnumSituacaoBoleto);

type BoletoSlot = Debito & { descricaoContrato?: string };

/** Reads "A;P" and "a, p" alike. An order without any known situation is none. */
export function readOrder(ordemPrioridade: unknown): string[] {
  const situations = String(ordemPrioridade ?? '')
    .toUpperCase()
    .split(/[^A-Z\d]+/);
  return situations.some((id) => known.includes(id)) ? situations : [];
}

/** The most urgent bill of each contract: the first one in the situation that comes first in the operator's order. */
export function pressingBills(answer: Talvez<ListaDebitos>, contratos: Talvez<Contrato[]>, situations: string[]) {
  const several = asList(contratos).length > 1;
  const sections = mapSectionListByContrato<'debitos', Debito>(contratos, asList(answer?.contratos), 'debitos');
  return sections.flatMap(({ plano, data }): BoletoSlot[] => {
    const [bill] = situations.flatMap((id) => asList(data).find(({ situacao }) => situacao?.id === id) ?? []);
    if (!bill) return [];
    return [several ? { ...bill, descricaoContrato: plano } : bill];
  });
}

export function BoletoRiruViv({ config: { rotas, parametros, funcionalidadeVinculadaConfig } }: SlotProps) {
  const contratos = useSelector(getContratos);
  const order = readOrder(parametros?.ordemPrioridade);
  const { exibicaoVencimento, exibicaoValor } = funcionalidadeVinculadaConfig?.parametros ?? {};
  const slot = useSlot({
    idFuncionalidade: EnumFuncionalidade.Boleto,
    // Without an order the load must fail: the empty box would say that there is nothing to pay.
    rota: order.length > 0 ? rotas?.lista : undefined,
    formatPayloadEntrada: (answer: Talvez<ListaDebitos>) => pressingBills(answer, contratos, order),
  });
  const renderCard = (item: BoletoSlot) => (
    <CardBoletoRiruViv item={item} exibicaoVencimento={exibicaoVencimento} exibicaoValor={exibicaoValor} />
  );
  return (
    <SlotFrame slot={slot} skeletonHeight={197} titulo={parametros?.titulo} onOpenList={() => openList('Boleto')}>
      {(bills) => bills.length > 0 && <CardCarousel items={bills} renderCard={renderCard} />}
    </SlotFrame>
  );
}

interface CardBoletoProps {
  item: BoletoSlot;
  exibicaoVencimento?: Numerico;
  exibicaoValor?: Numerico;
}

function CardBoletoRiruViv({ item, exibicaoVencimento, exibicaoValor }: CardBoletoProps) {
  const styles = useStyles(getStyles);
  return (
    <CardStatusContainer statusColor={item.situacao?.cor} marginBottom={0}>
      <Sans font="SemiBold" style={styles.title}>
        {item.descricao}
      </Sans>
      {Boolean(item.descricaoContrato) && <Sans style={styles.contract}>{`Contrato: ${item.descricaoContrato}`}</Sans>}
      <View style={styles.cells}>
        <SituacaoItem item={item} />
        <VencimentoItem item={item} exibicaoVencimento={exibicaoVencimento} />
        <ValorItem item={item} exibicaoValor={exibicaoValor} />
      </View>
      <Button
        variant="secundarioBorda"
        size="pequeno"
        style={styles.button}
        onPress={() => openStack('Boleto', { screen: 'Detalhe_14', params: item })}
      >
        VER FATURA
      </Button>
    </CardStatusContainer>
  );
}

const getStyles = () =>
  StyleSheet.create({
    title: { fontSize: 14 },
    contract: { marginTop: 4, fontSize: 12 },
    cells: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 10, marginVertical: 12 },
    button: { width: 'auto', minWidth: '35%', alignSelf: 'flex-start' },
  });
