import { StyleSheet, View } from 'react-native';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useRedrawOnReturn } from '../../core/hooks/returns';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { LoadingOpacity } from '../../ui/feedback';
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

/** The appointments that the list hands over. They load again once they are stale. */
export function Historico({ route, navigation }: StackScreenProps<ConsultasRoutes, 'HistoricoConsultas'>) {
  const styles = useStyles(getStyles);
  useRedrawOnReturn();
  const { secoes = [sectionTitles.anteriores], titulo = 'Histórico', isRenewing } = route.params;
  const request = useListaConsultas(useConfigConsultas(), {
    given: { data: { agendas: route.params.lista }, isRenewing },
  });
  const lista = pickConsultas(request.data?.agendas, secoes);
  const empty = { titulo: useSelector(getTituloErro), mensagem: useSelector(getTextoErro) };
  const attendance = useAttendance();

  return (
    <View style={styles.screen}>
      <FilteredHistory
        key={route.params.lista.map(({ idAgenda }) => idAgenda).join()}
        title={titulo}
        idFuncionalidade={EnumFuncionalidade.MinhasConsultas}
        createFilters={() => createFiltros(lista)}
        source={request}
        applyFilters={(filtros) => applyFiltros(lista, filtros)}
        empty={empty}
        keyExtractor={({ idAgenda }) => String(idAgenda)}
        renderItem={({ item }) => (
          <CardConsulta
            {...toCardProps(item)}
            callback={() => navigation.navigate('Detalhe_53', { idAgenda: item.idAgenda })}
            onPressConfirmarConsulta={() => attendance.confirm(item.idAgenda)}
            onPressCancelarConsulta={() => attendance.cancel(item.idAgenda)}
          />
        )}
      />
      <LoadingOpacity carregando={attendance.loading} texto="Carregando" />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1 } });
