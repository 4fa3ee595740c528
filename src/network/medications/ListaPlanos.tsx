import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DinamicHeader, EmptyList, KeyboardRoom, ScreenFrame } from '../../components';
import { toFilter } from '../../core/helpers/text';
import { getBeneficiarios } from '../../core/member/slice';
import { useStackNavigation } from '../../core/navigation/routes';
import { useDispatch, useSelector } from '../../core/store';
import { SearchComponent, SectionFooterEmpty, SectionListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { Holders } from '../CardPlano';
import { SectionTitle } from '../SectionTitle';
import { CardLine, CardTitle, TintedCard } from '../TintedCard';
import { useConfigMedicamento, usePlanGroups } from './api';
import { filterSections, handleLista } from './plans';
import { ListSkeleton } from './skeletons';
import { setPlano } from './slice';
import type { GrupoPlanos, PlanoMedicamento } from './types';

export function ListaPlanos() {
  const config = useConfigMedicamento();
  const request = usePlanGroups();
  const header = <DinamicHeader title={config.textosFuncionalidade?.tituloTelaSelecaoPlano} />;
  return (
    <ScreenFrame config={config} request={request} header={header} skeleton={<ListSkeleton />}>
      {(grupos) => <Groups grupos={grupos} />}
    </ScreenFrame>
  );
}

function Groups({ grupos }: { grupos: GrupoPlanos[] }) {
  const styles = useStyles(getStyles);
  const textos = useConfigMedicamento().textosFuncionalidade;
  const sections = handleLista(grupos, useSelector(getBeneficiarios));
  const [{ typed, filter }, setSearch] = useState({ typed: '', filter: '' });
  // One or two characters leave the list as it is.
  const type = (text: string) => setSearch({ typed: text, filter: toFilter(text) || (text.trimEnd() && filter) });

  return (
    <KeyboardRoom>
      {sections.length > 0 && <SearchComponent value={typed} onChange={type} style={styles.search} />}
      <SectionListBase
        stickySectionHeadersEnabled
        sections={filterSections(sections, filter)}
        keyExtractor={(_, position) => String(position)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => <SectionTitle title={section.title} subtitle={section.subtitle} />}
        renderItem={({ item }) => <PlanRow plano={item} />}
        renderSectionFooter={({ section }) => (
          <SectionFooterEmpty section={section} exibeHistorico={false} message="Sua busca não retornou resultados" />
        )}
        ListEmptyComponent={
          <EmptyList titulo={textos?.tituloVazioSelecaoPlano} mensagem={textos?.textoVazioSelecaoPlano} />
        }
      />
    </KeyboardRoom>
  );
}

function PlanRow({ plano }: { plano: PlanoMedicamento }) {
  const dispatch = useDispatch();
  const navigation = useStackNavigation();
  const choose = () => {
    if (!navigation.isFocused()) return;
    dispatch(setPlano(plano));
    navigation.goBack();
  };
  return (
    <TintedCard onPress={choose}>
      <CardTitle>{plano.titulo}</CardTitle>
      <CardLine>{plano.descricao}</CardLine>
      <Holders names={plano.beneficiarios?.join(', ')} />
    </TintedCard>
  );
}

const getStyles = () =>
  StyleSheet.create({
    search: { paddingHorizontal: 15, paddingTop: 5, paddingBottom: 10 },
    list: { paddingHorizontal: 15 },
  });
