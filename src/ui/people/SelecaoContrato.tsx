import type { ContratoResumo } from '../../core/member';
import { EmptyList, FlatListBase, FooterList, SeparatorListItem, TouchableListItem } from '../lists';
import { CardContrato } from '../lists/CardContrato';
import { useStyles } from '../theme';
import { getListStyles } from './styles';

interface SelecaoContratoProps {
  contratos: readonly ContratoResumo[];
  callback?: (contrato: ContratoResumo) => void;
}

/** The member's contracts, to choose one. */
export function SelecaoContrato({ contratos, callback }: SelecaoContratoProps) {
  const styles = useStyles(getListStyles);
  return (
    <FlatListBase
      data={contratos}
      keyExtractor={({ numeroContrato }) => String(numeroContrato)}
      renderItem={({ item }) => (
        <TouchableListItem action={() => callback?.(item)}>
          <CardContrato contrato={item} />
        </TouchableListItem>
      )}
      ItemSeparatorComponent={SeparatorListItem}
      ListEmptyComponent={<EmptyList />}
      ListFooterComponent={<FooterList />}
      contentContainerStyle={[styles.content, styles.top]}
    />
  );
}
