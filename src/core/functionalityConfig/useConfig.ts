import { useCallback, useEffect } from 'react';
import { getConfigAcesso } from '../config/access';
import { enumFuncionalidadesAcesso } from '../functionalities/ids';
import { type RootState, useDispatch, useSelector } from '../store';
import { type ConfigFuncionalidadeState, clearConfigFuncionalidade, setConfigFuncionalidade } from './slice';

const nothingLoaded: Partial<ConfigFuncionalidadeState> = {};

/**
 * The configuration of a functionality, for its screens. It is fetched when a screen opens without it, and cleared
 * when the screen closes if `clearOnClose` says so. An access screen has its part of the general configuration.
 */
export function useConfig(idFuncionalidade: string, clearOnClose = false) {
  const dispatch = useDispatch();
  const chaveAcesso = enumFuncionalidadesAcesso[idFuncionalidade];
  const acesso = useSelector((state) => (chaveAcesso ? getConfigAcesso(state)?.[chaveAcesso] : undefined));
  const slice = useSelector((state: RootState) => state[`configFuncionalidade${idFuncionalidade}`]) ?? nothingLoaded;
  const configFuncionalidade = chaveAcesso ? acesso : slice.data;
  const parametros = configFuncionalidade?.parametros;

  const fetchConfig = useCallback(
    () => void dispatch(setConfigFuncionalidade(idFuncionalidade)),
    [dispatch, idFuncionalidade],
  );
  const clearConfig = useCallback(() => {
    if (clearOnClose) dispatch(clearConfigFuncionalidade(idFuncionalidade));
  }, [dispatch, idFuncionalidade, clearOnClose]);

  const isMissing = Boolean(idFuncionalidade) && !chaveAcesso && !slice.data?.idFuncionalidade;
  useEffect(() => {
    if (isMissing) fetchConfig();
  }, [isMissing, fetchConfig]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the screen opened with is cleared.
  useEffect(() => clearConfig, []);

  return {
    configFuncionalidade,
    parametrosFuncionalidade: parametros,
    perfilUsuario: parametros?.dashboard?.perfilUsuario,
    textosFuncionalidade: parametros?.textos,
    rotasFuncionalidade: configFuncionalidade?.rotas,
    loadingConfigFuncionalidade: chaveAcesso ? undefined : slice.loading,
    errorConfig: chaveAcesso ? undefined : slice.error,
    fetchConfig,
    clearConfig,
  };
}
