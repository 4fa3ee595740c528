import { keepEqual } from '../../core/helpers/keepEqual';
import type { RootState } from '../../core/store';

/** Whether the logged member accepted the operator's latest terms of use. */
type AceiteTermo = 'ACEITO' | 'NAO_ACEITO' | 'INDETERMINADO';

interface TermosUsoState {
  aceiteUltimoTermo: AceiteTermo;
  /** The last failure of a check or an acceptance. */
  error: unknown;
}

const initialState: TermosUsoState = { aceiteUltimoTermo: 'INDETERMINADO', error: null };

export const verificaAceiteSuccess = (payload: { data: AceiteTermo }) =>
  ({ type: 'TERMOS:VERIFICA_ACEITE_SUCCESS', payload }) as const;
export const verificaAceiteFailure = (payload: { error: unknown }) =>
  ({ type: 'TERMOS:VERIFICA_ACEITE_FAILURE', payload }) as const;
export const aceitaTermoSuccess = (payload: { data: AceiteTermo }) =>
  ({ type: 'TERMOS:ACEITE_TERMO_SUCCESS', payload }) as const;
export const aceitaTermoFailure = (payload: { error: unknown }) =>
  ({ type: 'TERMOS:ACEITE_TERMO_FAILURE', payload }) as const;
export const recusaTermos = () => ({ type: 'TERMOS:RECUSA_TERMOS' }) as const;

type TermosAction = ReturnType<
  | typeof verificaAceiteSuccess
  | typeof verificaAceiteFailure
  | typeof aceitaTermoSuccess
  | typeof aceitaTermoFailure
  | typeof recusaTermos
>;

export function termosUsoReducer(state = initialState, action: TermosAction): TermosUsoState {
  switch (action.type) {
    case 'TERMOS:VERIFICA_ACEITE_SUCCESS':
    case 'TERMOS:ACEITE_TERMO_SUCCESS':
      return keepEqual(state, { aceiteUltimoTermo: action.payload.data, error: null });
    case 'TERMOS:VERIFICA_ACEITE_FAILURE':
    case 'TERMOS:ACEITE_TERMO_FAILURE':
      return { ...state, error: action.payload.error };
    case 'TERMOS:RECUSA_TERMOS':
      return { ...state, aceiteUltimoTermo: 'INDETERMINADO' };
    default:
      return state;
  }
}

/** Whether the member must accept new terms. */
export const hasNewTerms = ({ termosUso }: RootState) => termosUso.aceiteUltimoTermo === 'NAO_ACEITO';
