import type { RootState } from '../core/store';
import type { ParametrosCartao } from './types';

// The card's configuration is never cleared: it is what lets the card open offline.

export const getConfigCartao = (state: RootState) => state.configFuncionalidade3?.data;
export const getLoadingConfig = (state: RootState) => state.configFuncionalidade3?.loading;
export const getErrorConfig = (state: RootState) => state.configFuncionalidade3?.error;
export const getParametros = (state: RootState): ParametrosCartao | undefined => getConfigCartao(state)?.parametros;
export const getTextos = (state: RootState) => getParametros(state)?.textos;
