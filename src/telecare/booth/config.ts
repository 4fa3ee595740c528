import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { RootState } from '../../core/store';

const getSlice = (state: RootState) => state[`configFuncionalidade${EnumFuncionalidade.CabineAtendimento}`];

export const getConfigCabineAtendimento = (state: RootState) => getSlice(state)?.data;
export const getLoadingConfigCabineAtendimento = (state: RootState) => getSlice(state)?.loading;
export const getErroConfigCabineAtendimento = (state: RootState) => getSlice(state)?.error;
export const getRotasCabineAtendimento = (state: RootState) => getConfigCabineAtendimento(state)?.rotas;
export const getParametros = (state: RootState) => getConfigCabineAtendimento(state)?.parametros;
export const getTextos = (state: RootState) => getParametros(state)?.textos;
export const getFormularios = (state: RootState) => getParametros(state)?.formularios;
export const getTituloErro = (state: RootState) => getTextos(state)?.tituloErro;
export const getTextoErro = (state: RootState) => getTextos(state)?.textoErro;
