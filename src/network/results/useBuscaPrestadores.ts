import { useEffect, useRef, useState } from 'react';
import { store } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';
import type { Position } from '../../platform/location';
import type { FiltroComponent } from '../../ui/filters/records';
import { useIsMounted } from '../../ui/hooks';
import { checkLocationPermission, getPosition, requestLocation } from '../../ui/maps/location';
import { getParamFormatacaoTextoRedeCredenciada } from '../config';
import type { PrestadorNoMapa } from '../provider/position';
import { fetchPrestadores, fetchSecoes, getRegiaoBusca } from './api';
import {
  formatOrdem,
  isSearchingByLocation,
  setOrdemAlfabeticaConfig,
  setOrdemDistanciaConfig,
  shouldShowFiltros,
} from './ordering';
import { formatDataPrestadores, type Secao } from './rows';

interface Resultado {
  /** The number of the search that these results belong to. */
  turn: number;
  prestadores: PrestadorNoMapa[];
  secoes: Secao[];
}

interface Busca {
  resultado?: Resultado;
  loading: boolean;
  error?: ResponseApi;
}

/** Looks at the permission first, since reading the position would make a browser ask for it. */
async function readWithoutAsking() {
  const permission = await checkLocationPermission().catch(() => undefined);
  return permission === 'granted' ? (await getPosition()).data : null;
}

/** Runs the search that the store holds: once the configuration is there, and again with each choice of an ordering. */
export function useBuscaPrestadores(configurado: boolean) {
  const isMounted = useIsMounted();
  const [busca, setBusca] = useState<Busca>({ loading: true });
  const [filtros, setFiltros] = useState<FiltroComponent[]>([]);
  const [hasPosition, setHasPosition] = useState(false);
  const posicao = useRef<{ lat: string; lon: string }>(undefined);
  const newest = useRef(0);

  function keep(position: Talvez<Position>) {
    if (!position) return;
    posicao.current = { lat: String(position.latitude), lon: String(position.longitude) };
    setHasPosition(true);
  }

  async function search(escolha: FiltroComponent[]) {
    setFiltros(escolha);
    const ordem = formatOrdem(escolha);
    if (!ordem) return;
    const turn = ++newest.current;
    const isOutdated = () => turn !== newest.current || !isMounted();
    const state = store.getState();
    setBusca((last) => ({ ...last, loading: true }));

    const secoes = await fetchSecoes(state);
    keep(await readWithoutAsking());
    if (isOutdated()) return;
    const response = await fetchPrestadores(state, ordem, posicao.current);
    if (isOutdated()) return;
    if (!response.status) return setBusca(({ resultado }) => ({ resultado, loading: false, error: response }));
    const prestadores = formatDataPrestadores(response.data?.data?.rede, getParamFormatacaoTextoRedeCredenciada(state));
    setBusca({ resultado: { turn, prestadores, secoes }, loading: false });
  }

  async function start() {
    keep((await requestLocation()).data);
    if (!isMounted()) return;
    const regiao = { ...getRegiaoBusca(store.getState()), ...posicao.current };
    await search(isSearchingByLocation(regiao) ? setOrdemDistanciaConfig() : setOrdemAlfabeticaConfig());
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first search starts by itself.
  useEffect(() => {
    if (configurado && newest.current === 0) void start();
  }, [configurado]);

  const filter = shouldShowFiltros(hasPosition, filtros)
    ? { components: filtros, callback: search, exibeValorPadrao: false }
    : undefined;
  return { ...busca, filter, retry: () => search(filtros) };
}
