import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '../../core/navigation/routes';
import type { Numerico } from '../../core/types';
import { CardStatusContainer } from '../../ui/lists';
import { Sans } from '../../ui/text';
import { useStyles } from '../../ui/theme';
import { SituacaoItem, ValorItem, VencimentoItem } from './cells';
import type { BoletoRoutes } from './routes';
import type { Debito } from './types';

interface CardItemListaProps {
  item: Debito;
  exibicaoVencimento?: Numerico;
  exibicaoValor?: Numerico;
}

export function CardItemLista({ item, exibicaoVencimento, exibicaoValor }: CardItemListaProps) {
  const styles = useStyles(getStyles);
  const navigation = useStackNavigation<BoletoRoutes>();
  return (
    <CardStatusContainer statusColor={item.situacao?.cor} callback={() => navigation.navigate('Detalhe_14', item)}>
      <Sans font="SemiBold" style={styles.title}>
        {item.descricao}
      </Sans>
      <View style={styles.cells}>
        <SituacaoItem item={item} />
        <VencimentoItem item={item} exibicaoVencimento={exibicaoVencimento} />
        <ValorItem item={item} exibicaoValor={exibicaoValor} />
      </View>
    </CardStatusContainer>
  );
}

const getStyles = () =>
  StyleSheet.create({
    title: { fontSize: 14 },
    cells: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 10, marginTop: 10 },
  });
