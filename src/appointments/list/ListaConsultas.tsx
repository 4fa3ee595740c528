import { StyleSheet, View } from 'react-native';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { useAutoRefreshOnFocus, useFetchData } from '../../core/hooks';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { LoadingOpacity } from '../../ui/feedback';
import { ScreenFrame } from '../../ui/frame';
import { useScrolledHeader } from '../../ui/header';
import { useRefresh } from '../../ui/hooks';
import {
  EmptyList,
  FooterList,
  HeaderList,
  type OpcaoSolicitacao,
  SectionListBase,
  showLimitedSectionList,
} from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { CardConsulta } from '../card/CardConsulta';
import { toCardProps } from '../card/props';
import { usePermissaoAgendamento } from '../choice/usePermissaoAgendamento';
import { getTextoErro, getTituloErro, useConfigConsultas } from '../config';
import type { ConsultasRoutes } from '../routes';
import { ordenaConsultas, type SecaoConsultas, sectionTitles, upcomingOf } from '../sections';
import type { Agenda, ConfiguracoesAgenda, ListaAgendas } from '../types';
import { useAttendance } from '../useAttendance';
import { ListaSkeleton } from './ListaSkeleton';
import { SectionFooter, SectionHeader } from './sectionParts';

const DEFAULT_MONTHS = 6;

/** An answer without a list is an empty one. */
const toLista = (answer: Talvez<ListaAgendas>): ListaAgendas => ({ ...answer });

/** Loads the appointments, and again when the configuration changes. */
function useListaConsultas(config: ReturnType<typeof useConfigConsultas>) {
  const route = config.route('listaConsultas');
  const months = config.parametrosFuncionalidade?.rangeDataListaConsultas ?? DEFAULT_MONTHS;

  useAutoRefreshOnFocus(() => route.rota || config.fetchConfig());

  return useFetchData({
    ...route,
    configurado: route.rota && JSON.stringify([config.rotasFuncionalidade, months]),
    renewsOnReturnTo: 'screen',
    payload: { dataInicial: subMonthsFromToday(months), dataFinal: addMonthsFromToday(months) },
    formatPayloadEntrada: toLista,
  });
}

function getHeaderOptions(
  sections: readonly SecaoConsultas[],
  configuracoesAgenda: Talvez<ConfiguracoesAgenda>,
  offersBooking: boolean,
): OpcaoSolicitacao[] {
  const booking = {
    icone: 'Dash_add',
    label: 'Nova consulta',
    screen: 'SelecaoTipoConsulta',
    payload: { configuracoesAgenda },
  };
  const upcoming = { lista: upcomingOf(sections), titulo: sectionTitles.proximas };
  const earlier = { lista: sections.find(({ title }) => title === sectionTitles.anteriores)?.data ?? [] };
  return [
    ...(offersBooking ? [booking] : []),
    { icone: 'Dash_consulta', label: 'Próximas', screen: 'HistoricoConsultas', payload: upcoming },
    { icone: 'Dash_historico', label: 'Histórico', screen: 'HistoricoConsultas', payload: earlier },
  ];
}

export function ListaConsultas({ navigation }: StackScreenProps<ConsultasRoutes, 'ListaConsultas'>) {
  const styles = useStyles(getStyles);
  useRedrawOnReturn();
  const config = useConfigConsultas({ fetchOnOpen: true, clearOnClose: true });
  const parametros = config.parametrosFuncionalidade;
  const empty = { titulo: useSelector(getTituloErro), mensagem: useSelector(getTextoErro) };
  const title = config.configFuncionalidade?.nome;
  const request = useListaConsultas(config);
  const { permiteAlgum } = usePermissaoAgendamento({
    configFuncionalidade: config.configFuncionalidade,
    configAgenda: request.data?.configuracoes,
  });
  const { getInfoFuncionalidade } = useFuncionalidade(EnumFuncionalidade.MinhasConsultas);
  const scrolled = useScrolledHeader(title ?? getInfoFuncionalidade()?.nome);
  const { refreshControl } = useRefresh(request.refresh);
  const attendance = useAttendance();
  const sections = ordenaConsultas(request.data?.agendas);

  const renderCard = ({ item }: { item: Agenda }) => (
    <CardConsulta
      {...toCardProps(item)}
      exibeSalaEsperaApenasResponsavel={parametros?.exibeSalaEsperaApenasResponsavel}
      callback={() => navigation.navigate('Detalhe_53', { idAgenda: item.idAgenda })}
      onPressConfirmarConsulta={() => attendance.confirm(item.idAgenda)}
      onPressCancelarConsulta={() => attendance.cancel(item.idAgenda)}
    />
  );

  return (
    <View style={styles.screen}>
      <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<ListaSkeleton />}>
        {({ configuracoes }) => (
          <SectionListBase<Agenda, SecaoConsultas>
            {...scrolled.scrolling}
            refreshControl={refreshControl}
            contentContainerStyle={styles.content}
            sections={showLimitedSectionList<Agenda, SecaoConsultas>(sections, parametros?.quantidadeItensLista)}
            keyExtractor={({ idAgenda }) => String(idAgenda)}
            renderItem={renderCard}
            renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
            renderSectionFooter={({ section }) => (
              <SectionFooter {...(sections.find(({ title }) => title === section.title) ?? section)} />
            )}
            ListHeaderComponent={
              <HeaderList
                nomeFuncionalidade={title}
                headerOptions={getHeaderOptions(sections, configuracoes, permiteAlgum)}
              />
            }
            ListEmptyComponent={<EmptyList {...empty} />}
            ListFooterComponent={<FooterList />}
          />
        )}
      </ScreenFrame>
      <LoadingOpacity carregando={attendance.loading} />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1 }, content: { paddingHorizontal: 15 } });
