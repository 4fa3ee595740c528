import { useEffect, useRef, useState } from 'react';
import { store } from '../../core/store';
import type { ResponseApi } from '../../core/types';
import type { FiltroComponent } from '../../ui/filters/records';
import { useIsMounted } from '../../ui/hooks';
import { requestLocation } from '../../ui/maps/location';
import { getParamFormatacaoTextoRedeCredenciada } from '../config';
import type { PrestadorNoMapa } from '../provider/position';
import { fetchPrestadores, fetchSecoes, getRegiaoBusca, isBuscaPorNome } from './api';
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

/** Milliseconds. Without the phone's position, a search in a city only lacks the distances and their order. */
const CITY_TIMEOUT = 5000;

interface Posicao {
  lat: string;
  lon: string;
}

/** Where the phone is, if the search in the store can use that. */
async function readPosicao(): Promise<Posicao | undefined> {
  const state = store.getState();
  if (isBuscaPorNome(state)) return undefined;
  const { data } = await requestLocation(getRegiaoBusca(state).idEstado ? CITY_TIMEOUT : undefined);
  return data ? { lat: String(data.latitude), lon: String(data.longitude) } : undefined;
}

/** Runs the search that the store holds: once the configuration is there, and again with each choice of an ordering. */
export function useBuscaPrestadores(configurado: boolean) {
  const isMounted = useIsMounted();
  const [busca, setBusca] = useState<Busca>({ loading: true });
  const [filtros, setFiltros] = useState<FiltroComponent[]>([]);
  const [posicao, setPosicao] = useState<Posicao>();
  const newest = useRef(0);

  async function search(escolha: FiltroComponent[], from = posicao) {
    setFiltros(escolha);
    const ordem = formatOrdem(escolha);
    if (!ordem) return;
    const turn = ++newest.current;
    const isOutdated = () => turn !== newest.current || !isMounted();
    const state = store.getState();
    setBusca((last) => ({ ...last, loading: true }));

    const secoes = await fetchSecoes(state);
    if (isOutdated()) return;
    const response = await fetchPrestadores(state, ordem, from);
    if (isOutdated()) return;
    if (!response.status) return setBusca(({ resultado }) => ({ resultado, loading: false, error: response }));
    const prestadores = formatDataPrestadores(response.data?.data?.rede, getParamFormatacaoTextoRedeCredenciada(state));
    setBusca({ resultado: { turn, prestadores, secoes }, loading: false });
  }

  async function start() {
    const from = await readPosicao();
    if (!isMounted()) return;
    setPosicao(from);
    const regiao = { ...getRegiaoBusca(store.getState()), ...from };
    await search(isSearchingByLocation(regiao) ? setOrdemDistanciaConfig() : setOrdemAlfabeticaConfig(), from);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first search starts by itself.
  useEffect(() => {
    if (configurado && newest.current === 0) void start();
  }, [configurado]);

  const filter = shouldShowFiltros(Boolean(posicao), filtros)
    ? { components: filtros, callback: (escolha: FiltroComponent[]) => search(escolha), exibeValorPadrao: false }
    : undefined;
  return { ...busca, filter, retry: () => search(filtros) };
}
