import { useIsFocused } from '@react-navigation/native';
import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { useAutoRefreshOnFocus, useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import type { useConfigConsultas } from '../config';
import { ordenaConsultas } from '../sections';
import type { ListaAgendas } from '../types';

const DEFAULT_MONTHS = 6;

const toSections = (answer: Talvez<ListaAgendas>) => ({
  sections: ordenaConsultas(answer?.agendas),
  configuracoesAgenda: answer?.configuracoes,
});

/** Loads the appointments at every focus, and again when the configuration comes to say something else. */
export function useListaConsultas(config: ReturnType<typeof useConfigConsultas>) {
  const isFocused = useIsFocused();
  const route = config.route('listaConsultas');
  const months = config.parametrosFuncionalidade?.rangeDataListaConsultas ?? DEFAULT_MONTHS;

  useAutoRefreshOnFocus(() => route.rota || config.fetchConfig());

  return useFetchData({
    ...route,
    configurado: isFocused && route.rota && JSON.stringify([config.rotasFuncionalidade, months]),
    payload: { dataInicial: subMonthsFromToday(months), dataFinal: addMonthsFromToday(months) },
    formatPayloadEntrada: toSections,
  });
}
