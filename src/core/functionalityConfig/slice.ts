import { keepEqual } from '../helpers/keepEqual';
import type { RootState } from '../store';
import type { ConfiguracaoFuncionalidade, ResponseApi } from '../types';

/** The configuration of one functionality, in a slice of its own named "configFuncionalidade" and the id. */
export interface ConfigFuncionalidadeState {
  data: ConfiguracaoFuncionalidade;
  error: Partial<ResponseApi> | null;
  loading: boolean;
  /** The version of the general configuration for which the data were fetched. */
  versao?: string;
}

const initialState: ConfigFuncionalidadeState = { data: {}, error: null, loading: true };

export const setConfigFuncionalidade = (idFuncionalidade: string, extra: Record<string, unknown> = {}) =>
  ({ type: 'SET_CONFIG_FUNCIONALIDADE_SAGA', payload: { ...extra, idFuncionalidade } }) as const;
export const setConfigFuncionalidadeSuccess = (id: string, payload: ConfiguracaoFuncionalidade = {}, versao?: string) =>
  ({ type: `${id}:SET_CONFIG_FUNCIONALIDADE_SUCCESS`, payload, versao }) as const;
export const setConfigFuncionalidadeError = (id: string, payload: Partial<ResponseApi> = {}) =>
  ({ type: `${id}:SET_CONFIG_FUNCIONALIDADE_ERROR`, payload }) as const;
export const setConfigFuncionalidadeLoading = (id: string, payload: boolean) =>
  ({ type: `${id}:SET_LOADING`, payload }) as const;
export const clearConfigFuncionalidade = (id: string) => ({ type: `${id}:CLEAR_CONFIG`, payload: {} }) as const;

/** The selector of one functionality's configuration, with its loading and error. */
export const selectConfigFuncionalidade = (id: string) => (state: RootState) => state[`configFuncionalidade${id}`];

export function configureReducerFuncionalidade(id: string) {
  return (
    state = initialState,
    action: { type: string; payload?: unknown; versao?: string },
  ): ConfigFuncionalidadeState => {
    switch (action.type) {
      case `${id}:SET_CONFIG_FUNCIONALIDADE_SUCCESS`:
        return {
          // A renewal mostly brings the same settings, and then nothing is drawn or loaded again.
          data: keepEqual(state.data, action.payload as ConfiguracaoFuncionalidade),
          error: null,
          loading: false,
          versao: action.versao,
        };
      case `${id}:SET_CONFIG_FUNCIONALIDADE_ERROR`:
        return { ...state, error: action.payload as Partial<ResponseApi>, loading: false };
      case `${id}:SET_LOADING`:
        return { ...state, loading: action.payload as boolean };
      case `${id}:CLEAR_CONFIG`:
        return initialState;
      default:
        return state;
    }
  };
}
