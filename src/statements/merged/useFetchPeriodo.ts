import { toNumber } from '../../core/helpers/values';
import type { useConfig } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import type { PeriodoFiltro } from '../../ui/filters/records';
import { fetchListas } from './api';
import type { Extratos, ParametrosExtrato, TipoExtrato } from './types';

const DEFAULT_MONTHS = 6;

/**
 * Gives a function that loads the records of a chosen period or, without one, of the default period. A number of months
 * is counted from today, whenever it was chosen. `shown` are the records that it renews.
 */
export function useFetchPeriodo<Registro extends object>(
  tipo: TipoExtrato<Registro>,
  config: ReturnType<typeof useConfig<ParametrosExtrato>>,
) {
  const { names, handleDataFiltro } = tipo;
  const { rota } = config.route(names.rota);
  const defaultMonths = toNumber(config.parametrosFuncionalidade?.[names.meses], DEFAULT_MONTHS);
  return (shown: Extratos<Registro>[number]['data'], chosen?: Talvez<PeriodoFiltro>) => {
    const periodo = chosen && chosen.meses === undefined ? chosen : handleDataFiltro(chosen?.meses ?? defaultMonths);
    return fetchListas(tipo, rota, periodo, shown);
  };
}
