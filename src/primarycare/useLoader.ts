import { useState } from 'react';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { useAutoRefreshOnFocus, useConfig, useFetchData } from '../core/hooks';
import { responseError, responseWithoutInternet } from '../core/http';
import { useSelector } from '../core/store';
import type { ResponseApi, Talvez } from '../core/types';
import type { RotaAPS } from './configKeys';
import { getBeneficiario } from './slice';

interface LoaderOptions<Data, Received> {
  /** The request's fields beside `beneficiario`, which they may replace. A function is called for each request. */
  payload?: object | (() => object);
  /**
   * Identifies what is loaded. If it or the chosen person changes, the data load afresh; a new payload alone doesn't do
   * that.
   */
  subject?: Talvez<string | number>;
  /** While it is false nothing is requested, and `loading` stays true. */
  enabled?: boolean;
  /** Turns the answer's `data` into the loader's `data`. Until the first answer it is called with undefined. */
  select: (received: Talvez<Received>) => Data;
}

/** Can be given to a `Frame` as its `request`. */
export interface Loader<Data> {
  data: Data;
  loading: boolean;
  loadingRefresh: boolean;
  error: ResponseApi | null;
  /** Loads again: with the skeleton, or quietly if `full` is false. */
  refetch: (full?: boolean) => Promise<void>;
  fetchData: () => Promise<void>;
}

/**
 * A configuration that was not found becomes an error with a retry, because it would otherwise look like an empty list.
 */
export function toConfigFailure(error: Talvez<Partial<ResponseApi>>): ResponseApi {
  if (error?.internetConnection === false) return responseWithoutInternet();
  return { ...responseError(), ...(error?.message && { message: error.message }) };
}

/** Reads one route of the programme for the chosen person. A missing configuration or route is its error too. */
export function useLoader<Data, Received = Data>(
  rota: RotaAPS,
  { payload, subject, enabled = true, select }: LoaderOptions<Data, Received>,
): Loader<Data> {
  const config = useConfig(EnumFuncionalidade.APS);
  const beneficiario = useSelector(getBeneficiario);
  const [nothing] = useState(() => select(undefined));
  const [quietLoads, setQuietLoads] = useState(0);
  const request = useFetchData<Data, Received>({
    ...config.route(rota),
    configurado: enabled && config.configurado,
    subject: JSON.stringify([beneficiario?.chaveUnica, subject]),
    formatPayloadEntrada: select,
    get payload() {
      return { beneficiario, ...(typeof payload === 'function' ? payload() : payload) };
    },
  });

  const refetch = async (full = true) => {
    if (request.missingRoute) return config.fetchConfig();
    if (!enabled) return;
    // After a failed first load there is no content to keep, so it loads with the skeleton.
    if (full || request.data === null) return request.fetchData();
    setQuietLoads((count) => count + 1);
    await request.refresh();
    setQuietLoads((count) => count - 1);
  };

  const loadingRefresh = quietLoads > 0;
  const loader = { data: request.data ?? nothing, loadingRefresh, refetch, fetchData: () => refetch() };
  if (!request.missingRoute)
    return { ...loader, loading: request.loading, error: loadingRefresh ? null : request.error };
  const loading = Boolean(config.loadingConfigFuncionalidade);
  return { ...loader, loading, error: loading ? null : toConfigFailure(config.errorConfig) };
}

/** A loader that also reloads quietly whenever the member comes back to its screen. */
export function useFocusedLoader<Data, Received = Data>(rota: RotaAPS, options: LoaderOptions<Data, Received>) {
  const loader = useLoader(rota, options);
  useAutoRefreshOnFocus(() => loader.refetch(false));
  return loader;
}
