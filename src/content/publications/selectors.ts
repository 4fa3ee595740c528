import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import type { RootState } from '../../core/store';
import type { Numerico } from '../../core/types';

interface Parametros {
  quantidadeItensLista?: Numerico;
  tituloErro?: string;
  textoErro?: string;
  [parametro: string]: unknown;
}

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.ManuaisRevistas);

export const getConfigManuaisRevistas = (state: RootState) => getSlice(state)?.data;

const getParametros = (state: RootState): Parametros | undefined => getConfigManuaisRevistas(state)?.parametros;

/** Title and text of the empty view. */
export const getErrorTitle = (state: RootState) => getParametros(state)?.tituloErro;
export const getErrorMessage = (state: RootState) => getParametros(state)?.textoErro;

export const getSizeMaxItems = (state: RootState) => getParametros(state)?.quantidadeItensLista;
