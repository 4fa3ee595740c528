import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import type { RootState } from '../../core/store';

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.ProntoAtendimentoConexa);

export const getConfigDataPAConexa = (state: RootState) => getSlice(state)?.data;
/** @public */
export const getLoadingConfigPAConexa = (state: RootState) => getSlice(state)?.loading;
/** @public */
export const getErrorConfigPAConexa = (state: RootState) => getSlice(state)?.error;
export const getRotaObtemLinkMagico = (state: RootState) => getConfigDataPAConexa(state)?.rotas?.obtemLinkMagico;
export const getNomeFuncionalidade = (state: RootState) => getConfigDataPAConexa(state)?.nome;
export const getExibeHeaderWebview = (state: RootState) => getConfigDataPAConexa(state)?.parametros?.exibeHeader;
export const getExibeVoltarWebview = (state: RootState) => getConfigDataPAConexa(state)?.parametros?.exibeBotaoVoltar;
