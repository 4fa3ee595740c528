import { addToHistory } from '../state/history';
import type { BuscaRealizada, PlanoMedicamento } from './types';

export const setPlano = (payload: PlanoMedicamento) => ({ type: 'buscaMedicamentos/setPlano', payload }) as const;
export const addHistoricoBusca = (payload: BuscaRealizada) =>
  ({ type: 'historicoBuscaMedicamentos/addHistoricoBusca', payload }) as const;
/** @public */
export const removeHistoricoBusca = () => ({ type: 'historicoBuscaMedicamentos/removeHistoricoBusca' }) as const;

interface BuscaState {
  plano: PlanoMedicamento | null;
}

const unchosen: BuscaState = { plano: null };

export function buscaMedicamentosReducer(
  state = unchosen,
  action: ReturnType<typeof setPlano> | { type: 'LOGIN_SUCCESS' },
): BuscaState {
  switch (action.type) {
    case 'buscaMedicamentos/setPlano':
      return { plano: action.payload };
    // Clears a visitor's choice at the login, so that the member's own plan can be chosen.
    case 'LOGIN_SUCCESS':
      return unchosen;
    default:
      return state;
  }
}

interface HistoricoState {
  historicoBusca: BuscaRealizada[];
}

const emptyHistory: HistoricoState = { historicoBusca: [] };

/** The history is stored unencrypted, so it must not show who takes a medicine. */
const withoutNames = ({ beneficiarios: _, ...plano }: PlanoMedicamento) => plano;

export function historicoBuscaMedicamentosReducer(
  state = emptyHistory,
  action: ReturnType<typeof addHistoricoBusca | typeof removeHistoricoBusca>,
): HistoricoState {
  switch (action.type) {
    case 'historicoBuscaMedicamentos/addHistoricoBusca': {
      const entry = { ...action.payload, plano: withoutNames(action.payload.plano) };
      return { historicoBusca: addToHistory(state.historicoBusca, entry, entry.quantidadeItensLista) };
    }
    case 'historicoBuscaMedicamentos/removeHistoricoBusca':
      return emptyHistory;
    default:
      return state;
  }
}
