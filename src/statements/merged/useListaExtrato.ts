import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAutoRefreshOnFocus, type useConfig } from '../../core/hooks';
import { useReloadWhenStale } from '../../core/hooks/stale';
import { isUnanswered } from '../../core/http';
import { store } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import { getPeriodoSelecionado, type Periodo } from '../../ui/calendar/slice';
import { useCalendar } from '../../ui/calendar/useCalendar';
import type { PeriodoFiltro } from '../../ui/filters/records';
import { fetchListas } from './api';
import type { Extratos, ParametrosExtrato, TipoExtrato } from './types';

interface State<Registro> {
  extratos: Extratos<Registro>;
  /** What the list held before a period was picked. */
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
  const { removePeriodo } = useCalendar();
  const { rota } = config.route(tipo.names.rota);
  const isReady = config.configurado && Boolean(rota);

  const update = (change: Partial<State<Registro>>) => setState((now) => ({ ...now, ...change }));
  const defaultPeriod = () =>
    tipo.handleDataFiltro(config.parametrosFuncionalidade?.[tipo.names.meses] ?? DEFAULT_MONTHS);

  /** Says whether the list is settled: without an answer, a quiet load leaves it as it is. */
  async function load(periodo: Periodo, { filtro = false, isQuiet = false }) {
    const turn = ++newest.current;
    const listas = await fetchListas(tipo, rota, periodo);
    if (turn !== newest.current) return true;
    if (isQuiet && isUnanswered(listas.error)) {
      setState((now) => (now.loadingSkeleton ? { ...now, ...listas, loadingSkeleton: false } : now));
      return false;
    }
    const inicial = !filtro && !listas.error && { extratosInicial: listas.extratos };
    update({ ...listas, ...inicial, loadingSkeleton: false, loadingFiltro: false });
    return true;
  }

  /** The default period, so no other may stay marked. */
  function refresh({ isQuiet = false } = {}) {
    update({ filtroAtivo: null });
    removePeriodo();
    return load(defaultPeriod(), { isQuiet });
  }

  function fetchData() {
    update({ error: null, loadingSkeleton: true });
    return refresh();
  }

  function handleFiltro(filtroAtivo: PeriodoFiltro) {
    update({ filtroAtivo, loadingFiltro: true });
    void load(filtroAtivo.dataInicial ? filtroAtivo : defaultPeriod(), { filtro: true });
  }

  const start = useEffectEvent(fetchData);
  useEffect(() => {
    if (isReady) void start();
  }, [isReady]);
  useEffect(() => removePeriodo, [removePeriodo]);
  // Read from the store: the picker has only just set it.
  const isUnfiltered = () => isReady && !getPeriodoSelecionado(store.getState());
  useAutoRefreshOnFocus(() => isUnfiltered() && refresh());
  useReloadWhenStale(
    tipo.idFuncionalidade,
    () => () => !navigation.isFocused() || !isUnfiltered() || refresh({ isQuiet: true }),
  );

  return { ...state, missingRoute: !rota, fetchData, refresh, handleFiltro };
}
