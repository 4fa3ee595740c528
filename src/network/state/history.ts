import { toNumber } from '../../core/helpers/values';
import type { RootState } from '../../core/store';
import type { Numerico } from '../../core/types';
import type { ItemHistorico } from '../types';

interface HistoricoState {
  /** Newest first. */
  listaHistorico: ItemHistorico[];
  dataUltimaAtualizacao: null;
}

const initialState: HistoricoState = { listaHistorico: [], dataUltimaAtualizacao: null };

/**
 * Adds an entry at the start. Beyond the limit only the oldest one is dropped, so a lowered limit doesn't shorten the
 * list. Without a limit all stay.
 */
export function addToHistory<Entry>(history: Entry[], entry: Entry, limit: Numerico): Entry[] {
  const longer = [entry, ...history];
  return longer.length > toNumber(limit, Number.POSITIVE_INFINITY) ? longer.slice(0, -1) : longer;
}

export const addHistoricoBuscaRedeCredenciada = (payload: { item: ItemHistorico; limite?: Numerico }) =>
  ({ type: 'REDE_CREDENCIADA:ADD_HISTORICO_BUSCA', payload }) as const;

type Action = ReturnType<typeof addHistoricoBuscaRedeCredenciada>;

export function historicoBuscaRedeCredenciadaReducer(state = initialState, { type, payload }: Action): HistoricoState {
  if (type !== 'REDE_CREDENCIADA:ADD_HISTORICO_BUSCA') return state;
  return { ...state, listaHistorico: addToHistory(state.listaHistorico, payload.item, payload.limite) };
}

export const getListaHistoricoRedeCredenciada = (state: RootState) =>
  state.historicoBuscaRedeCredenciada.listaHistorico;
