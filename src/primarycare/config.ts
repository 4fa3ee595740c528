import { useEffect } from 'react';
import { textsOver } from '../core/config/texts';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import {
  clearConfigFuncionalidade,
  selectConfigFuncionalidade,
  setConfigFuncionalidade,
  setConfigFuncionalidadeLoading,
} from '../core/functionalityConfig/slice';
import { type RootState, useDispatch, useSelector } from '../core/store';
import type { ParametrosAPS, TextosAPS } from './configKeys';

const { APS } = EnumFuncionalidade;

const none = {};

const getSlice = selectConfigFuncionalidade(APS);

export const hasConfigAPS = (state: RootState) => Boolean(getSlice(state)?.data.idFuncionalidade);
export const getRotasAPS = (state: RootState) => getSlice(state)?.data.rotas;
export const getParametros = (state: RootState): Partial<ParametrosAPS> => getSlice(state)?.data.parametros ?? none;
/** Lays the operator's texts over those that members read otherwise. */
const layTexts: (textos: TextosAPS | undefined) => TextosAPS = textsOver({
  textoBotaoInformativoInscricao: 'QUERO PARTICIPAR',
  textoBotaoFormularioAdesao: 'ENVIAR',
  tituloSucessoAdesao: 'Adesão realizada com sucesso!',
  labelBotaoRegistrarDados: 'Registrar dados',
  labelBotaoEquipeSaude: 'Equipe de saúde',
  tituloTabAtividades: 'Atividades',
  tituloTabEvolucao: 'Evolução',
  tituloTabCursos: 'Cursos',
  tituloTabLinhaCuidado: 'Linhas de cuidado',
  tituloTabAnexos: 'Anexos',
  labelBotaoConcluir: 'CONCLUIR',
} satisfies TextosAPS);
export const getTextos = (state: RootState) => layTexts(getParametros(state).textos);
export const getFormularios = (state: RootState): ParametrosAPS['formularios'] =>
  getParametros(state).formularios ?? none;
export const getLoadingConfigAPS = (state: RootState) => getSlice(state)?.loading;
export const getErroConfigAPS = (state: RootState) => getSlice(state)?.error;

/**
 * For the first screen. Loads the configuration each time that screen opens; the last one is used until the answer
 * comes. `clearConfig` is for a screen that has to remove it.
 */
export function useConfigAPS() {
  const dispatch = useDispatch();
  const loadingConfig = useSelector(getLoadingConfigAPS);
  const errorConfig = useSelector(getErroConfigAPS);

  useEffect(() => {
    dispatch(setConfigFuncionalidade(APS));
  }, [dispatch]);

  const refetch = () => {
    dispatch(setConfigFuncionalidadeLoading(APS, true));
    dispatch(setConfigFuncionalidade(APS));
  };
  const clearConfig = () => void dispatch(clearConfigFuncionalidade(APS));
  return { loadingConfig, errorConfig, refetch, clearConfig };
}
