import { StyleSheet } from 'react-native';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import type { Talvez } from '../../core/types';
import { ScreenFrame } from '../../ui/frame';
import { useRefresh } from '../../ui/hooks';
import { EmptyList, FooterList, SectionFooterEmpty, SectionHeader, SectionListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { NamedHeader } from '../NamedHeader';
import { type ParametrosLista, usePostList } from '../usePostList';
import { formatEventList, type ListaEventos } from './formatEventList';
import { HeaderListEvento } from './HeaderListEvento';
import { ItemEvento } from './ItemEvento';

const toAnswer = (received: Talvez<ListaEventos>): ListaEventos => received ?? {};

export function Eventos() {
  const styles = useStyles(getStyles);
  const config = useConfig<ParametrosLista>(EnumFuncionalidade.Eventos, { clearOnClose: true });
  const { frame, emptyTexts } = usePostList(config, toAnswer);
  // Whether an event is still to come depends on the hour.
  useRedrawOnReturn();
  const sections = formatEventList(frame.request.data ?? {});
  const { refreshControl } = useRefresh(frame.request.refresh);
  const textos = config.textosFuncionalidade;

  return (
    <ScreenFrame {...frame} header={<NamedHeader idFuncionalidade={EnumFuncionalidade.Eventos} />}>
      <SectionListBase
        sections={sections.some(({ data }) => data.length > 0) ? sections : []}
        stickySectionHeadersEnabled
        refreshControl={refreshControl}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <ItemEvento item={item} />}
        renderSectionHeader={({ section }) => <SectionHeader section={section} paddingHorizontal={0} />}
        renderSectionFooter={({ section }) => <SectionFooterEmpty section={section} exibeHistorico={false} />}
        ListHeaderComponent={
          <HeaderListEvento title={textos?.tituloInfoCheckin} description={textos?.textoInfoCheckin} />
        }
        ListEmptyComponent={<EmptyList {...emptyTexts} />}
        ListFooterComponent={<FooterList />}
      />
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ list: { paddingHorizontal: 15 } });
