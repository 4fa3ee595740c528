import { useState } from 'react';
import type { useConfig } from '../../core/hooks';
import { type Loaded, type Loading, useLoad } from '../../core/hooks/useLoad';
import type { Periodo } from '../../ui/calendar/slice';
import type { PeriodoFiltro } from '../../ui/filters/records';
import { fetchListas } from './api';
import type { Extratos, ParametrosExtrato, TipoExtrato } from './types';

interface Listas<Registro> {
  extratos: Extratos<Registro>;
  /** What the list would hold without a filter. */
  extratosInicial: Extratos<Registro>;
}

const DEFAULT_MONTHS = 6;

/** What a list shows, and its period. */
export function useListaExtrato<Registro extends object>(
  tipo: TipoExtrato<Registro>,
  config: ReturnType<typeof useConfig<ParametrosExtrato>>,
) {
  const { idFuncionalidade, names, handleDataFiltro } = tipo;
  const [filtroAtivo, handleFiltro] = useState<PeriodoFiltro | null>(null);
  const chosen = filtroAtivo?.dataInicial ? filtroAtivo : null;
  const { rota } = config.route(names.rota);

  const fetchPeriod = (periodo: Periodo) => fetchListas(tipo, rota, periodo);
  const fetchDefault = () =>
    fetchPeriod(handleDataFiltro(config.parametrosFuncionalidade?.[names.meses] ?? DEFAULT_MONTHS));
  /** A number of months ends today, whenever it was chosen. */
  const fetchChosen = ({ meses, ...periodo }: PeriodoFiltro) =>
    fetchPeriod(meses === undefined ? periodo : handleDataFiltro(meses));

  async function load(isRenewal: boolean): Promise<Loaded<Listas<Registro>>> {
    if (!chosen) {
      const todas = await fetchDefault();
      return todas.error ? todas : { data: { extratos: todas.data, extratosInicial: todas.data }, error: null };
    }
    const [shown, todas] = await Promise.all([fetchChosen(chosen), isRenewal ? fetchDefault() : null]);
    if (shown.error) return shown;
    const extratosInicial = todas?.data ?? lista.data?.extratosInicial ?? [];
    return { data: { extratos: shown.data, extratosInicial }, error: null };
  }

  const lista: Loading<Listas<Registro>> = useLoad({
    idFuncionalidade,
    configurado: config.configurado && Boolean(rota) && (chosen ? JSON.stringify(chosen) : 'default period'),
    renewsOnReturnTo: 'screen',
    load,
  });

  /** Loads the default period, and deselects any other. */
  const showDefault = (loadAgain: () => Promise<void>) => () => (chosen ? handleFiltro(null) : loadAgain());

  return {
    ...lista,
    missingRoute: !rota,
    filtroAtivo,
    handleFiltro,
    fetchData: showDefault(lista.fetchData),
    refresh: showDefault(lista.refresh),
  };
}
