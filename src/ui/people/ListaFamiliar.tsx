import type { SectionListProps } from 'react-native';
import type { FamiliarLinha, SecaoFamiliar } from '../../core/member';
import { EmptyList, FooterList, SectionFooterEmpty, SectionListBase, SeparatorListItem } from '../lists';

type ListaFamiliarProps = Pick<
  SectionListProps<FamiliarLinha, SecaoFamiliar>,
  'sections' | 'renderSectionHeader' | 'renderItem' | 'contentContainerStyle'
>;

/** The people of the family group, each under their contract. */
export function ListaFamiliar(props: ListaFamiliarProps) {
  return (
    <SectionListBase
      {...props}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyExtractor={({ chaveUnica }, index) => `${chaveUnica}${index}`}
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
    />
  );
}
