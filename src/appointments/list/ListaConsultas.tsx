import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyList, LoadingOpacity, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { useScrolledHeader } from '../../ui/header';
import { useRefresh } from '../../ui/hooks';
import { FooterList, HeaderList, type OpcaoSolicitacao, SectionListBase, showLimitedSectionList } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { CardConsulta } from '../card/CardConsulta';
import { toCardProps } from '../card/props';
import { usePermissaoAgendamento } from '../choice/usePermissaoAgendamento';
import { getTextoErro, getTituloErro, useConfigConsultas } from '../config';
import type { ConsultasRoutes } from '../routes';
import { ordenaConsultas, pickConsultas, type SecaoConsultas, sectionTitles, sortByNeed, upcoming } from '../sections';
import type { Agenda, ListaAgendas } from '../types';
import { useAttendance } from '../useAttendance';
import { ListaSkeleton } from './ListaSkeleton';
import { SectionFooter, SectionHeader } from './sectionParts';
import { useListaConsultas } from './useListaConsultas';

function getHeaderOptions(
  { agendas, configuracoes: configuracoesAgenda }: ListaAgendas,
  isStale: boolean,
  offersBooking: boolean,
): OpcaoSolicitacao[] {
  const booking = {
    icone: 'Dash_add',
    label: 'Nova consulta',
    screen: 'SelecaoTipoConsulta',
    payload: { configuracoesAgenda },
  };
  const proximas = { lista: pickConsultas(agendas, upcoming), secoes: upcoming, titulo: sectionTitles.proximas };
  const anteriores = { lista: pickConsultas(agendas, [sectionTitles.anteriores]) };
  return [
    ...(offersBooking ? [booking] : []),
    { icone: 'Dash_consulta', label: 'Próximas', screen: 'HistoricoConsultas', payload: { ...proximas, isStale } },
    {
      icone: 'Dash_historico',
      label: 'Histórico',
      screen: 'HistoricoConsultas',
      payload: { ...anteriores, isStale },
    },
  ];
}

export function ListaConsultas({ navigation }: StackScreenProps<ConsultasRoutes, 'ListaConsultas'>) {
  const styles = useStyles(getStyles);
  useRedrawOnReturn();
  const config = useConfigConsultas({ fetchOnOpen: true, clearOnClose: true });
  const parametros = config.parametrosFuncionalidade;
  const empty = { titulo: useSelector(getTituloErro), mensagem: useSelector(getTextoErro) };
  const title = config.configFuncionalidade?.nome;
  const request = useListaConsultas(config, { renewsOnReturnTo: 'screen' });
  const askAgain = useEffectEvent(() => {
    if (request.missingRoute && !config.loadingConfigFuncionalidade) config.fetchConfig();
  });
  useEffect(() => navigation.addListener('focus', () => askAgain()), [navigation]);
  const { permiteAlgum } = usePermissaoAgendamento({
    configFuncionalidade: config.configFuncionalidade,
    configAgenda: request.data?.configuracoes,
  });
  const { getInfoFuncionalidade } = useFuncionalidade(EnumFuncionalidade.MinhasConsultas);
  const scrolled = useScrolledHeader(title ?? getInfoFuncionalidade()?.nome);
  const { refreshControl } = useRefresh(request.refresh);
  const attendance = useAttendance();
  const sections = ordenaConsultas(request.data?.agendas);
  const lengthOfCall = parametros?.tempoExibicaoEntrarTeleconsulta;
  const byNeed = sections.map((section) =>
    section.title === sectionTitles.hoje ? { ...section, data: sortByNeed(section.data, lengthOfCall) } : section,
  );

  const renderCard = ({ item }: { item: Agenda }) => (
    <CardConsulta
      {...toCardProps(item)}
      exibeSalaEsperaApenasResponsavel={parametros?.exibeSalaEsperaApenasResponsavel}
      callback={() => navigation.navigate('Detalhe_53', { idAgenda: item.idAgenda })}
      onPressConfirmarConsulta={() => attendance.confirm(item)}
      onPressCancelarConsulta={() => attendance.cancel(item)}
    />
  );

  return (
    <View style={styles.screen}>
      <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<ListaSkeleton />}>
        {(lista) => (
          <SectionListBase<Agenda, SecaoConsultas>
            {...scrolled.scrolling}
            refreshControl={refreshControl}
            contentContainerStyle={styles.content}
            sections={showLimitedSectionList<Agenda, SecaoConsultas>(byNeed, parametros?.quantidadeItensLista)}
            keyExtractor={({ idAgenda }) => String(idAgenda)}
            renderItem={renderCard}
            renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
            renderSectionFooter={({ section }) => (
              <SectionFooter
                {...(sections.find(({ title }) => title === section.title) ?? section)}
                isStale={request.isStale}
              />
            )}
            ListHeaderComponent={
              <HeaderList
                nomeFuncionalidade={title}
                headerOptions={getHeaderOptions(lista, request.isStale, permiteAlgum)}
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
