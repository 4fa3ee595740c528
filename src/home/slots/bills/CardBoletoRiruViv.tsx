import { StyleSheet, View } from 'react-native';
import { SituacaoItem, ValorItem, VencimentoItem } from '../../../billing/bills/cells';
import { openStack } from '../../../core/functionalities/openStack';
import type { Talvez } from '../../../core/types';
import { Button } from '../../../ui/button';
import { CardStatusContainer } from '../../../ui/lists/CardStatusContainer';
import { Sans } from '../../../ui/text';
import { useStyles } from '../../../ui/theme';
import type { BoletoSlot } from './pressingBills';

interface CardBoletoProps {
  item: BoletoSlot;
  exibicaoVencimento?: Talvez<number>;
  exibicaoValor?: Talvez<number>;
}

export function CardBoletoRiruViv({ item, exibicaoVencimento, exibicaoValor }: CardBoletoProps) {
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
    cells: { flexDirection: 'row', gap: 4, marginVertical: 12 },
    button: { width: 'auto', minWidth: '35%', alignSelf: 'flex-start' },
  });
