import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingOpacity } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { formatToApiDateFromDate } from '../../core/helpers/dates';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { FilteredHistory } from '../../ui/records';
import { useStyles } from '../../ui/theme';
import { CardConsulta } from '../card/CardConsulta';
import { toCardProps } from '../card/props';
import { getTextoErro, getTituloErro, useConfigConsultas } from '../config';
import { useListaConsultas } from '../list/useListaConsultas';
import type { ConsultasRoutes } from '../routes';
import { pickConsultas, sectionTitles } from '../sections';
import { useAttendance } from '../useAttendance';
import { applyFiltros, createFiltros } from './filters';

type HistoricoProps = StackScreenProps<ConsultasRoutes, 'HistoricoConsultas'>;

/** The key makes the screen start again if it is opened for another list. */
export function Historico(props: HistoricoProps) {
  return <Records key={props.route.params.lista.map(({ idAgenda }) => idAgenda).join()} {...props} />;
}

const earlier = [sectionTitles.anteriores];

/** The appointments that the list hands over. They load again once they are stale. */
function Records({ route, navigation }: HistoricoProps) {
  const styles = useStyles(getStyles);
  useRedrawOnReturn();
  const { secoes = earlier, titulo = 'Histórico', isStale } = route.params;
  const request = useListaConsultas(useConfigConsultas(), {
    given: { data: { agendas: route.params.lista }, isStale },
  });
  const agendas = request.data?.agendas;
  const today = formatToApiDateFromDate(new Date());
  const lista = useMemo(() => pickConsultas(agendas, secoes, today), [agendas, secoes, today]);
  const empty = { titulo: useSelector(getTituloErro), mensagem: useSelector(getTextoErro) };
  const attendance = useAttendance();

  return (
    <View style={styles.screen}>
      <FilteredHistory
        title={titulo}
        idFuncionalidade={EnumFuncionalidade.MinhasConsultas}
        createFilters={() => createFiltros(lista)}
        source={{ ...request, data: lista }}
        applyFilters={(filtros) => applyFiltros(lista, filtros)}
        empty={empty}
        keyExtractor={({ idAgenda }) => String(idAgenda)}
        renderItem={({ item }) => (
          <CardConsulta
            {...toCardProps(item)}
            callback={() => navigation.navigate('Detalhe_53', { idAgenda: item.idAgenda })}
            onPressConfirmarConsulta={() => attendance.confirm(item)}
            onPressCancelarConsulta={() => attendance.cancel(item)}
          />
        )}
      />
      <LoadingOpacity carregando={attendance.loading} texto="Carregando" />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1 } });
