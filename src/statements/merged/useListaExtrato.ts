import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { useAutoRefreshOnFocus, type useConfig } from '../../core/hooks';
import { useReloadWhenStale } from '../../core/hooks/stale';
import { isUnanswered } from '../../core/http';
import type { ResponseApi } from '../../core/types';
import type { Periodo } from '../../ui/calendar/slice';
import type { PeriodoFiltro } from '../../ui/filters/records';
import { fetchListas } from './api';
import type { Extratos, ParametrosExtrato, TipoExtrato } from './types';

interface State<Registro> {
  extratos: Extratos<Registro>;
  /** What the list would hold without a filter. */
  extratosInicial: Extratos<Registro>;
  filtroAtivo: PeriodoFiltro | null;
  loadingSkeleton: boolean;
  loadingFiltro: boolean;
  error: ResponseApi | null;
}

const DEFAULT_MONTHS = 6;

const unanswered = {
  extratos: [],
  extratosInicial: [],
  filtroAtivo: null,
  loadingSkeleton: true,
  loadingFiltro: false,
  error: null,
};

/** What a list shows, and its period. Only the newest load counts. */
export function useListaExtrato<Registro extends object>(
  tipo: TipoExtrato<Registro>,
  config: ReturnType<typeof useConfig<ParametrosExtrato>>,
) {
  const [state, setState] = useState<State<Registro>>(unanswered);
  const newest = useRef(0);
  const navigation = useNavigation();
  const { rota } = config.route(tipo.names.rota);
  const isReady = config.configurado && Boolean(rota);

  const update = (change: Partial<State<Registro>>) => setState((now) => ({ ...now, ...change }));
  const defaultPeriod = () =>
    tipo.handleDataFiltro(config.parametrosFuncionalidade?.[tipo.names.meses] ?? DEFAULT_MONTHS);

  const fetchPeriod = (periodo: Periodo) => fetchListas(tipo, rota, periodo);
  type Loading = ReturnType<typeof fetchPeriod>;

  /** Returns false if a quiet load got no answer: the list stays as it was, and the caller should try again. */
  async function load(shown: Loading, unfiltered?: Loading, isQuiet = false) {
    const turn = ++newest.current;
    const [listas, todas] = await Promise.all([shown, unfiltered]);
    if (turn !== newest.current) return true;
    if (isQuiet && isUnanswered(listas.error)) {
      setState((now) => (now.loadingSkeleton ? { ...now, ...listas, loadingSkeleton: false } : now));
      return false;
    }
    const inicial = todas && !todas.error && { extratosInicial: todas.extratos };
    update({ ...listas, ...inicial, loadingSkeleton: false, loadingFiltro: false });
    return true;
  }

  /** Loads the default period and deselects any other. */
  function refresh({ isQuiet = false } = {}) {
    update({ filtroAtivo: null });
    const all = fetchPeriod(defaultPeriod());
    return load(all, all, isQuiet);
  }

  function fetchData() {
    update({ error: null, loadingSkeleton: true });
    return refresh();
  }

  function handleFiltro(filtroAtivo: PeriodoFiltro) {
    update({ filtroAtivo, loadingFiltro: true });
    void load(fetchPeriod(filtroAtivo.dataInicial ? filtroAtivo : defaultPeriod()));
  }

  /** Loads the current period again. */
  function reload({ isQuiet = false } = {}) {
    const { filtroAtivo } = state;
    if (!filtroAtivo?.dataInicial) return refresh({ isQuiet });
    return load(fetchPeriod(filtroAtivo), fetchPeriod(defaultPeriod()), isQuiet);
  }

  const start = useEffectEvent(fetchData);
  useEffect(() => {
    if (isReady) void start();
  }, [isReady]);

  const newestWhenLeft = useRef(0);
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        newestWhenLeft.current = newest.current;
      }),
    [navigation],
  );
  // Waits for the next drawing: if the member has just picked a period, its load has begun by then, or even ended, and
  // there is no need for another.
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useAutoRefreshOnFocus(countReturn);
  const reloadOnReturn = useEffectEvent(() => void (isReady && newest.current === newestWhenLeft.current && reload()));
  useEffect(() => {
    if (returns > 0) reloadOnReturn();
  }, [returns]);

  useReloadWhenStale(
    tipo.idFuncionalidade,
    () => () => !isReady || !navigation.isFocused() || reload({ isQuiet: true }),
  );

  return { ...state, missingRoute: !rota, fetchData, refresh, handleFiltro };
}
