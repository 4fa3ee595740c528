import type { RootState } from '../../core/store';
import type { Rota } from '../../core/types';

interface PacienteCabine {
  chaveUnica: string;
  numeroContrato?: string;
  integracao?: unknown;
}

export type DadosContato = Record<string, unknown>;

interface PedidoCabine {
  idCabine: string | null;
  paciente: PacienteCabine | null;
  dadosContato: DadosContato | null;
}

interface CabineAtendimentoState {
  /** The code on the booth, which is its id. */
  data: { cabine: string | null };
  paciente: PacienteCabine | null;
  dadosContato: DadosContato | null;
  loading: boolean;
  error: false | null | { error: string };
}

const initialState: CabineAtendimentoState = {
  data: { cabine: null },
  paciente: null,
  dadosContato: null,
  loading: false,
  error: false,
};

export const setCabineAtendimento = (payload: string) => ({ type: 'CABINE_ATENDIMENTO:SET_CABINE', payload }) as const;
export const setDadosContato = (payload: DadosContato) =>
  ({ type: 'CABINE_ATENDIMENTO:SET_DADOS_CONTATO', payload }) as const;
export const setPaciente = (payload: PacienteCabine) => ({ type: 'CABINE_ATENDIMENTO:SET_PACIENTE', payload }) as const;
export const gravarConsultaCabineAtendimento = (payload: { remetente: string; body: PedidoCabine; rota?: Rota }) =>
  ({ type: 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA', payload }) as const;
export const gravarConsultaCabineAtendimentoFailure = (payload: { error: string }) =>
  ({ type: 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA_FAILURE', payload }) as const;
export const gravarConsultaCabineAtendimentoSuccess = (payload: { data: unknown }) =>
  ({ type: 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA_SUCCESS', payload }) as const;

type CabineAtendimentoAction = ReturnType<
  | typeof setCabineAtendimento
  | typeof setDadosContato
  | typeof setPaciente
  | typeof gravarConsultaCabineAtendimento
  | typeof gravarConsultaCabineAtendimentoFailure
  | typeof gravarConsultaCabineAtendimentoSuccess
>;

export function cabineAtendimentoReducer(
  state = initialState,
  action: CabineAtendimentoAction,
): CabineAtendimentoState {
  switch (action.type) {
    case 'CABINE_ATENDIMENTO:SET_CABINE':
      return { ...state, data: { cabine: action.payload } };
    case 'CABINE_ATENDIMENTO:SET_DADOS_CONTATO':
      return { ...state, dadosContato: action.payload };
    case 'CABINE_ATENDIMENTO:SET_PACIENTE':
      return { ...state, paciente: action.payload };
    case 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA':
      return { ...state, loading: true, error: null };
    case 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA_FAILURE':
      return { ...state, loading: false, error: action.payload };
    case 'CABINE_ATENDIMENTO:GRAVAR_CONSULTA_SUCCESS':
      return { ...state, loading: false, error: null };
    default:
      return state;
  }
}

export const isRecording = (state: RootState) => state.cabineAtendimento.loading;
export const getStore = (state: RootState) => state.cabineAtendimento;
export const getCabineAtendimento = (state: RootState) => getStore(state).data.cabine;
