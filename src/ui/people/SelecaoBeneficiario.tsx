import type { FamiliarLinha, SecaoFamiliar } from '../../core/member';
import {
  EmptyList,
  FooterList,
  SectionFooterEmpty,
  SectionHeaderByContrato,
  SectionListBase,
  SeparatorListItem,
  TouchableListItem,
} from '../lists';
import { CardBeneficiario } from '../lists/CardBeneficiario';
import { useStyles } from '../theme';
import { getListStyles } from './styles';

interface SelecaoBeneficiarioProps {
  beneficiarios: readonly SecaoFamiliar[];
  callback: (beneficiario: FamiliarLinha) => void;
}

/** The people of the family group by contract, to choose one. */
export function SelecaoBeneficiario({ beneficiarios, callback }: SelecaoBeneficiarioProps) {
  const styles = useStyles(getListStyles);
  return (
    <SectionListBase
      sections={beneficiarios}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyExtractor={({ chaveUnica }, index) => `${chaveUnica}${index}`}
      renderItem={({ item }) => (
        <TouchableListItem action={() => callback(item)}>
          <CardBeneficiario beneficiario={item} />
        </TouchableListItem>
      )}
      renderSectionHeader={({ section }) => <SectionHeaderByContrato section={section} />}
      renderSectionFooter={({ section }) => (
        <SectionFooterEmpty
          section={section}
          exibeHistorico={false}
          message="Não há beneficiários com acesso aos dados"
        />
      )}
      ItemSeparatorComponent={SeparatorListItem}
      ListEmptyComponent={<EmptyList />}
      ListFooterComponent={<FooterList />}
      contentContainerStyle={styles.content}
    />
  );
}
