import axios from 'axios';
import { withoutGaps } from '../helpers/withoutGaps';
import { getTokenUsuarioLogado } from '../member/slice';
import { store } from '../store';
import type { RequestHeaders } from './envelope';
import { verifyAuthorization, verifyBody } from './guards';

export interface RequestDescription {
  url?: string;
  method?: string;
  headers: RequestHeaders;
  /** The query; unset values are not sent. */
  params?: object;
  data?: unknown;
  /** Milliseconds. */
  timeout: number;
}

const readers = [axios.defaults.transformResponse ?? [], withoutGaps].flat();

/** Sends one request. Rejects if no answer comes, if it is an error, or if the session changes meanwhile. */
export function send(request: RequestDescription) {
  const sent = { ...request, session: getTokenUsuarioLogado(store.getState()) };
  const transport = axios.create({ timeout: request.timeout, transformResponse: readers });
  transport.interceptors.request.use((config) => verifyAuthorization(config, sent));
  transport.interceptors.response.use((answer) => verifyBody(verifyAuthorization(answer, sent)));
  // By default the library sends the text "null" for a missing body.
  const noBody = request.data == null ? { transformRequest: () => null } : {};
  return transport.request<unknown>({ ...request, ...noBody });
}
