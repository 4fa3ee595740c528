import { useCallback, useMemo, useState } from 'react';
import { setDataFinal, setDate, setDateInterval } from './period';
import type { Periodo } from './slice';
import type { CalendarListParams } from './useCalendar';

const nothing: Periodo = { dataInicial: '', dataFinal: '' };

/** The period being chosen, with its marks. */
export function usePeriod({ dataInicial, dataFinal, maxDate }: CalendarListParams) {
  const [periodo, setPeriodo] = useState<Periodo>(() => ({
    dataInicial: dataInicial ?? '',
    dataFinal: setDataFinal(dataFinal, maxDate),
  }));
  return {
    periodo,
    marcas: useMemo(() => setDateInterval(periodo.dataInicial, periodo.dataFinal), [periodo]),
    pressDay: useCallback((dia: string) => setPeriodo((atual) => setDate(atual.dataInicial, atual.dataFinal, dia)), []),
    clear: useCallback(() => setPeriodo(nothing), []),
  };
}
