import { useCallback, useEffect, useRef } from 'react';
import { getConfigAcesso } from '../config/access';
import { updateConfig } from '../config/slice';
import { enumFuncionalidadesAcesso } from '../functionalities/ids';
import { store, useDispatch, useSelector } from '../store';
import type { ConfiguracaoFuncionalidade, EntradaAcesso } from '../types';
import {
  type ConfigFuncionalidadeState,
  clearConfigFuncionalidade,
  selectConfigFuncionalidade,
  setConfigFuncionalidade,
  setConfigFuncionalidadeLoading,
} from './slice';

interface ConfigOptions {
  clearOnClose?: boolean;
  /**
   * Fetches at each opening. If the state already has a configuration, the screen uses that until the new one comes.
   */
  fetchOnOpen?: boolean;
}

/** An operator may leave out any parameter. */
type Configuracao<Parametros> = ConfiguracaoFuncionalidade & EntradaAcesso & { parametros?: Partial<Parametros> };

const uses = new Map<string, { screens: number; isClearDue: boolean }>();

/**
 * Counts a screen as a user of a configuration, until the returned function is called. A tab and a card may show the
 * same functionality, so only the last screen to close clears the configuration.
 */
function holdConfig(idFuncionalidade: string, clearOnClose: boolean) {
  const use = uses.get(idFuncionalidade) ?? { screens: 0, isClearDue: false };
  uses.set(idFuncionalidade, use);
  use.screens++;
  return () => {
    use.screens--;
    use.isClearDue ||= clearOnClose;
    if (use.screens > 0 || !use.isClearDue) return;
    use.isClearDue = false;
    store.dispatch(clearConfigFuncionalidade(idFuncionalidade));
  };
}

const nothingLoaded: Partial<ConfigFuncionalidadeState> = {};

/**
 * The configuration of a functionality, for its screens. Fetched if the state doesn't have it. For an access screen it
 * is a part of the general configuration.
 */
export function useConfig<Parametros extends object = object>(
  idFuncionalidade: string,
  { clearOnClose = false, fetchOnOpen = false }: ConfigOptions = {},
) {
  const dispatch = useDispatch();
  const chaveAcesso = enumFuncionalidadesAcesso[idFuncionalidade];
  const acesso = useSelector((state) => (chaveAcesso ? getConfigAcesso(state)?.[chaveAcesso] : undefined));
  const slice = useSelector(selectConfigFuncionalidade(idFuncionalidade)) ?? nothingLoaded;
  const configFuncionalidade = (chaveAcesso ? acesso : slice.data) as Configuracao<Parametros> | undefined;
  // Some operators write null.
  const parametros = configFuncionalidade?.parametros ?? undefined;
  const configurado = Boolean(chaveAcesso ? acesso : slice.data?.idFuncionalidade);

  /** Shows the loading state instead of an earlier failure. */
  const fetchConfig = useCallback(() => {
    if (chaveAcesso) return void dispatch(updateConfig());
    dispatch(setConfigFuncionalidadeLoading(idFuncionalidade, true));
    dispatch(setConfigFuncionalidade(idFuncionalidade));
  }, [dispatch, idFuncionalidade, chaveAcesso]);
  const clearConfig = useCallback(() => {
    if (clearOnClose) dispatch(clearConfigFuncionalidade(idFuncionalidade));
  }, [dispatch, idFuncionalidade, clearOnClose]);

  const isFetched = Boolean(idFuncionalidade) && !chaveAcesso;
  const isOpeningFetchDue = useRef(fetchOnOpen);
  useEffect(() => {
    if (isFetched && (!configurado || isOpeningFetchDue.current)) dispatch(setConfigFuncionalidade(idFuncionalidade));
    isOpeningFetchDue.current = false;
  }, [dispatch, idFuncionalidade, isFetched, configurado]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the screen opened with is cleared.
  useEffect(() => holdConfig(idFuncionalidade, clearOnClose), []);

  return {
    configurado,
    configFuncionalidade,
    parametrosFuncionalidade: parametros,
    perfilUsuario: parametros?.dashboard?.perfilUsuario,
    textosFuncionalidade: parametros?.textos,
    rotasFuncionalidade: configFuncionalidade?.rotas,
    loadingConfigFuncionalidade: chaveAcesso ? undefined : slice.loading,
    errorConfig: chaveAcesso ? undefined : slice.error,
    fetchConfig,
    clearConfig,
    /** The inputs with which `useFetchData` calls the route of this name once the configuration has loaded. */
    route: (name: string) => ({ configurado, idFuncionalidade, rota: configFuncionalidade?.rotas?.[name] }),
  };
}
