import type { RootState } from '../../core/store';
import { addToHistory } from '../history/addToHistory';
import type { ItemHistorico } from '../types';

interface HistoricoState {
  /** Newest first. */
  listaHistorico: ItemHistorico[];
  dataUltimaAtualizacao: null;
}

const initialState: HistoricoState = { listaHistorico: [], dataUltimaAtualizacao: null };

export const addHistoricoBuscaRedeCredenciada = (payload: { item: ItemHistorico; limite?: number }) =>
  ({ type: 'REDE_CREDENCIADA:ADD_HISTORICO_BUSCA', payload }) as const;

type Action = ReturnType<typeof addHistoricoBuscaRedeCredenciada>;

export function historicoBuscaRedeCredenciadaReducer(state = initialState, { type, payload }: Action): HistoricoState {
  if (type !== 'REDE_CREDENCIADA:ADD_HISTORICO_BUSCA') return state;
  return { ...state, listaHistorico: addToHistory(state.listaHistorico, payload.item, payload.limite) };
}

export const getListaHistoricoRedeCredenciada = (state: RootState) =>
  state.historicoBuscaRedeCredenciada.listaHistorico;
