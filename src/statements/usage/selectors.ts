import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import type { RootState } from '../../core/store';
import type { ParametrosFuncionalidade } from '../../core/types';
import type { ParametrosUtilizacao } from './types';

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.ExtratoUtilizacao);

const getParametros = (state: RootState): ParametrosFuncionalidade & Partial<ParametrosUtilizacao> =>
  getSlice(state)?.data.parametros ?? {};

const flag = (name: keyof ParametrosUtilizacao) => (state: RootState) => Boolean(getParametros(state)[name]);

export const getTipoAgrupamentoRegistros = (state: RootState) => getParametros(state).tipoAgrupamentoRegistros;
export const getVisualizarValorPorItem = flag('visualizarValorPorItem');
export const getVisualizarValorPorGrupo = flag('visualizarValorPorGrupo');
export const getVisualizarValorTotal = flag('visualizarTotalgeral');
/** Without a text of the operator's, only an amount has a label. */
export const getLabelTotalizador = (state: RootState) =>
  getParametros(state).labelTotilizador ?? (getVisualizarValorTotal(state) ? 'Total' : undefined);
