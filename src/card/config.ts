import { getCorPrimariaAplicacao } from '../core/colourScheme/slice';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import type { RootState } from '../core/store';
import type { ParametrosCartao } from './types';

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.CartaoVirtual);

// The card's configuration is never cleared, so that the card also opens offline.

export const getConfigCartao = (state: RootState) => getSlice(state)?.data;
export const getLoadingConfig = (state: RootState) => getSlice(state)?.loading;
export const getErrorConfig = (state: RootState) => getSlice(state)?.error;
export const getParametros = (state: RootState): ParametrosCartao | undefined => getConfigCartao(state)?.parametros;

/** The background of the family card's screens. Their texts are white, so there must be one. */
export const getCorFundoTela = (state: RootState) =>
  getParametros(state)?.corFundoTelaCartao ?? getCorPrimariaAplicacao(state);

export const getTextos = (state: RootState) => getParametros(state)?.textos;
