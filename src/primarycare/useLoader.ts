import { useState } from 'react';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { useConfig, useFetchData } from '../core/hooks';
import type { LoadInputs } from '../core/hooks/useLoad';
import { responseError, responseWithoutInternet } from '../core/http';
import { useSelector } from '../core/store';
import type { ResponseApi, Talvez } from '../core/types';
import type { RotaAPS } from './configKeys';
import { getBeneficiario } from './slice';

interface LoaderOptions<Data, Received> extends Pick<LoadInputs<Data>, 'given' | 'renewsOnReturnTo' | 'staysAsOpened'> {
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
  error: ResponseApi | null;
  /** Why there may be no data, in the server's words. */
  reason?: string;
  isStale: boolean;
  isRenewing: boolean;
  /** Loads again, with the skeleton. */
  fetchData: () => Promise<void>;
  /** Loads again while the present data stay. */
  refresh: () => Promise<void>;
  /** Loads again quietly, until a server has answered. */
  renew: () => void;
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
  { payload, subject, enabled = true, select, ...renewal }: LoaderOptions<Data, Received>,
): Loader<Data> {
  const config = useConfig(EnumFuncionalidade.APS);
  const beneficiario = useSelector(getBeneficiario);
  const [nothing] = useState(() => select(undefined));
  const request = useFetchData<Data, Received>({
    ...config.route(rota),
    configurado: enabled && config.configurado,
    subject: JSON.stringify([beneficiario?.chaveUnica, subject]),
    ...renewal,
    formatPayloadEntrada: select,
    get payload() {
      return { beneficiario, ...(typeof payload === 'function' ? payload() : payload) };
    },
  });

  const load = async (isQuiet: boolean) => {
    if (request.missingRoute) return config.fetchConfig();
    if (!enabled) return;
    // After a failed first load there is no content to keep, so it loads with the skeleton.
    return isQuiet && request.data !== null ? request.refresh() : request.fetchData();
  };
  const loader = {
    data: request.data ?? nothing,
    reason: request.reason,
    isStale: request.isStale,
    isRenewing: request.isRenewing,
    fetchData: () => load(false),
    refresh: () => load(true),
    renew: request.renew,
  };
  if (!request.missingRoute) return { ...loader, loading: request.loading, error: request.error };
  const loading = Boolean(config.loadingConfigFuncionalidade);
  return { ...loader, loading, error: loading ? null : toConfigFailure(config.errorConfig) };
}
