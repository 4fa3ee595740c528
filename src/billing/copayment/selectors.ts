import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import type { RootState } from '../../core/store';
import type { ParametrosFuncionalidade } from '../../core/types';
import { visualizarValor } from './model/grouping';
import type { ParametrosCoparticipacao } from './types';

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.Coparticipacao);

const getParametros = (state: RootState): ParametrosFuncionalidade & Partial<ParametrosCoparticipacao> =>
  getSlice(state)?.data.parametros ?? {};

const flag = (name: keyof ParametrosCoparticipacao) => (state: RootState) =>
  visualizarValor(getParametros(state)[name]);

export const getTipoAgrupamentoRegistros = (state: RootState) => getParametros(state).tipoAgrupamentoRegistros;
export const getLabelTotalizador = (state: RootState) => getParametros(state).labelTotilizador ?? 'Total';
export const getVisualizaDetalheGrupoFamiliar = flag('visualizaDetalheGrupoFamiliar');
export const getParametroPermiteNavegarProximosPeriodos = flag('permiteNavegarProximosPeriodos');
export const getVisualizarValorPorItem = flag('visualizarValorPorItemServico');
export const getVisualizarValorPorGrupo = flag('visualizarValorPorGrupoServico');
export const getVisualizarValorTotal = flag('visualizarTotalServico');
