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
  /** Fetches the configuration even if the state has one, which is used until the new one is there. */
  fetchOnOpen?: boolean;
}

/** An operator may leave out any parameter. */
type Configuracao<Parametros> = ConfiguracaoFuncionalidade & EntradaAcesso & { parametros?: Partial<Parametros> };

const uses = new Map<string, { screens: number; isClearDue: boolean }>();

/**
 * Notes that a screen uses a configuration, until the returned function is called. A tab and a card may show the same
 * functionality, so a configuration is cleared when the last of its screens closes.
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
 * The configuration of a functionality, for its screens. It is fetched when a screen is open without it. An access
 * screen has its part of the general configuration.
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
  const parametros = configFuncionalidade?.parametros;
  const configurado = Boolean(chaveAcesso ? acesso : slice.data?.idFuncionalidade);

  /** Shows loading in place of an earlier failure until the answer comes. */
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
    /** What `useFetchData` needs to call the route of this name as soon as the configuration is there. */
    route: (name: string) => ({ configurado, idFuncionalidade, rota: configFuncionalidade?.rotas?.[name] }),
  };
}
