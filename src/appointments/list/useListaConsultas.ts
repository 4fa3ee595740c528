import { addMonthsFromToday, subMonthsFromToday } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import { useFetchData } from '../../core/hooks';
import type { LoadInputs } from '../../core/hooks/useLoad';
import type { Talvez } from '../../core/types';
import type { useConfigConsultas } from '../config';
import type { ListaAgendas } from '../types';

const DEFAULT_MONTHS = 6;

/** An answer without a list is an empty one. */
const toLista = (answer: Talvez<ListaAgendas>): ListaAgendas => ({ ...answer });

/** Loads the appointments, and again when the configuration changes. */
export function useListaConsultas(
  config: ReturnType<typeof useConfigConsultas>,
  renewal: Pick<LoadInputs<ListaAgendas>, 'given' | 'renewsOnReturnTo'>,
) {
  const route = config.route('listaConsultas');
  const months = toNumber(config.parametrosFuncionalidade?.rangeDataListaConsultas, DEFAULT_MONTHS);
  return useFetchData({
    ...route,
    ...renewal,
    dependsOn: JSON.stringify([config.rotasFuncionalidade, months]),
    payload: { dataInicial: subMonthsFromToday(months), dataFinal: addMonthsFromToday(months) },
    formatPayloadEntrada: toLista,
  });
}
