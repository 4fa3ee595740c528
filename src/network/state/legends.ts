import type { RootState } from '../../core/store';
import type { Acreditacao } from '../types';

interface AcreditacoesState {
  acreditacoes: Acreditacao[];
}

const initialState: AcreditacoesState = { acreditacoes: [] };

export const fetchListaAcreditacoesSaga = () => ({ type: 'ACREDITACOES:FETCH' }) as const;
export const setListaAcreditacoes = (payload: Acreditacao[]) => ({ type: 'ACREDITACOES:SET', payload }) as const;

export const acreditacoesRedeCredenciadaReducer = (
  state = initialState,
  { type, payload }: ReturnType<typeof setListaAcreditacoes>,
): AcreditacoesState => (type === 'ACREDITACOES:SET' ? { acreditacoes: payload } : state);

export const getListaAcreditacoes = (state: RootState) => state.acreditacoesRedeCredenciada.acreditacoes;
