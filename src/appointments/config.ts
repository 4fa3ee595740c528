import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { useConfig } from '../core/hooks';
import type { RootState } from '../core/store';
import type { ParametrosFuncionalidade } from '../core/types';
import type { ParametrosConsultas } from './types';

/** For a screen: asks for the configuration when none is held. The selectors below ask for nothing. */
export const useConfigConsultas = (options?: Parameters<typeof useConfig>[1]) =>
  useConfig<ParametrosConsultas>(EnumFuncionalidade.MinhasConsultas, options);

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.MinhasConsultas);

export const getConfigMinhasConsultas = (state: RootState) => getSlice(state)?.data;
/** @public */
export const getLoadingConfigMinhasConsultas = (state: RootState) => getSlice(state)?.loading;
/** @public */
export const getErroConfigMinhasConsultas = (state: RootState) => getSlice(state)?.error;
export const getRotasMinhasConsultas = (state: RootState) => getConfigMinhasConsultas(state)?.rotas;
export const getParametros = (state: RootState): (ParametrosFuncionalidade & ParametrosConsultas) | undefined =>
  getConfigMinhasConsultas(state)?.parametros;
export const getTextos = (state: RootState) => getParametros(state)?.textos;
/** @public */
export const getFormularios = (state: RootState) => getParametros(state)?.formularios;
export const getTituloErro = (state: RootState) => getTextos(state)?.tituloErro;
export const getTextoErro = (state: RootState) => getTextos(state)?.textoErro;
export const getQuestionarioProntoAtendimento = (state: RootState) =>
  getParametros(state)?.idQuestionarioProntoAtendimento;
export const getUtilizaSelecaoEspecialidadesPA = (state: RootState) =>
  getParametros(state)?.utilizaSelecaoEspecialidadesPA;
