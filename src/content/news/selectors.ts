import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../../core/functionalityConfig/slice';
import type { RootState } from '../../core/store';
import type { ConfiguracaoFuncionalidade } from '../../core/types';

type ConfigNoticias = ConfiguracaoFuncionalidade & { parametros?: { numItemLista?: unknown; postTipoId?: unknown } };

const getSlice = selectConfigFuncionalidade(EnumFuncionalidade.Noticias);
const getTextos = (state: RootState) => getConfigDataNoticias(state)?.parametros?.textos;

export const getConfigDataNoticias = (state: RootState): ConfigNoticias | undefined => getSlice(state)?.data;
export const getLoadingConfigNoticias = (state: RootState) => getSlice(state)?.loading;
export const getErrorConfigNoticias = (state: RootState) => getSlice(state)?.error;
export const getTituloVazio = (state: RootState) => getTextos(state)?.tituloVazio;
export const getTextoVazio = (state: RootState) => getTextos(state)?.textoVazio;
export const getTituloNoticiaDestaque = (state: RootState) => getTextos(state)?.tituloDestaque;
export const getPostId = (state: RootState) => getConfigDataNoticias(state)?.parametros?.postTipoId;
