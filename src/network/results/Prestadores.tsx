import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SeparatorListItem } from '../../components';
import { useSelector } from '../../core/store';
import { FlatListBase, SectionListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { getParamExibeSecoesVaziasRedeCredenciada } from '../config';
import { CardPrestador } from '../provider/CardPrestador';
import { ListaAcreditacoes } from '../provider/ListaAcreditacoes';
import { getListaAcreditacoes } from '../state';
import type { Prestador } from '../types';
import { EmptyList, SectionFooter, SectionHeader } from './listParts';
import { formatSecoesListaPrestadores, keyOf, type Secao, type SecaoPrestadores } from './rows';

/** The cards in the operator's sections, or in a plain list if there is no section to show. */
export function Prestadores({ prestadores, secoes }: { prestadores: Prestador[]; secoes: Secao[] }) {
  const styles = useStyles(getStyles);
  const acreditacoes = useSelector(getListaAcreditacoes);
  const exibeVazias = Boolean(useSelector(getParamExibeSecoesVaziasRedeCredenciada));
  const sections = useMemo(
    () => formatSecoesListaPrestadores(prestadores, secoes, exibeVazias),
    [prestadores, secoes, exibeVazias],
  );
  if (prestadores.length === 0) return <EmptyList />;

  const rows = {
    keyExtractor: keyOf,
    renderItem: ({ item }: { item: Prestador }) => <CardPrestador item={item} />,
    ItemSeparatorComponent: SeparatorListItem,
    ListFooterComponent: <ListaAcreditacoes acreditacoes={acreditacoes} />,
  };
  if (sections.length === 0) return <FlatListBase {...rows} data={prestadores} contentContainerStyle={styles.plain} />;
  return (
    <SectionListBase<Prestador, SecaoPrestadores>
      {...rows}
      sections={sections}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => <SectionHeader section={section} />}
      renderSectionFooter={({ section }) => <SectionFooter section={section} />}
    />
  );
}

const getStyles = () => StyleSheet.create({ plain: { paddingTop: 15 } });
