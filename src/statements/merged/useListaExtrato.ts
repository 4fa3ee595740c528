import { useState } from 'react';
import type { useConfig } from '../../core/hooks';
import { type Loaded, type Loading, useLoad } from '../../core/hooks/useLoad';
import type { PeriodoFiltro } from '../../ui/filters/records';
import { recordsOf } from './model';
import type { Extratos, ParametrosExtrato, TipoExtrato } from './types';
import { useFetchPeriodo } from './useFetchPeriodo';

interface Listas<Registro> {
  extratos: Extratos<Registro>;
  /** What the list would hold without a filter. */
  extratosInicial: Extratos<Registro>;
}

/** What a list shows, and its period. */
export function useListaExtrato<Registro extends object>(
  tipo: TipoExtrato<Registro>,
  config: ReturnType<typeof useConfig<ParametrosExtrato>>,
) {
  const [filtroAtivo, handleFiltro] = useState<PeriodoFiltro | null>(null);
  const chosen = filtroAtivo?.dataInicial ? filtroAtivo : null;
  const { rota } = config.route(tipo.names.rota);
  const fetchPeriodo = useFetchPeriodo(tipo, config);

  async function load(renewed?: Listas<Registro>): Promise<Loaded<Listas<Registro>>> {
    const iniciais = recordsOf(lista.data?.extratosInicial);
    if (!chosen) {
      const todas = await fetchPeriodo(iniciais);
      return todas.error ? todas : { data: { extratos: todas.data, extratosInicial: todas.data }, error: null };
    }
    // A period that is picked during a renewal takes its place.
    const renewsAll = renewed || lista.isRenewing;
    const [shown, todas] = await Promise.all([
      fetchPeriodo(recordsOf(renewed?.extratos), chosen),
      renewsAll ? fetchPeriodo(iniciais) : null,
    ]);
    if (shown.error) return shown;
    if (todas?.error) return todas;
    const extratosInicial = todas?.data ?? lista.data?.extratosInicial ?? [];
    return { data: { extratos: shown.data, extratosInicial }, error: null };
  }

  const lista: Loading<Listas<Registro>> = useLoad({
    idFuncionalidade: tipo.idFuncionalidade,
    configurado: config.configurado && Boolean(rota),
    dependsOn: JSON.stringify(chosen),
    renewsOnReturnTo: 'screen',
    load,
  });

  /** Loads the default period, and deselects any other. */
  const showDefault = (loadAgain: () => Promise<void>) => () => (chosen ? handleFiltro(null) : loadAgain());

  return {
    ...lista,
    missingRoute: !rota,
    chosen,
    filtroAtivo,
    handleFiltro,
    fetchData: showDefault(lista.fetchData),
    refresh: showDefault(lista.refresh),
  };
}
