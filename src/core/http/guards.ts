import { AxiosError, type AxiosResponse } from 'axios';
import { getSaida, getTokenUsuarioLogado } from '../member/slice';
import { getNetInfo } from '../network/slice';
import { store } from '../store';
import type { RequestHeaders } from './envelope';

export const validateInternetConnection = () => getNetInfo(store.getState()).isConnected;

interface SessionRequest {
  headers: RequestHeaders;
  /** The member's token when the request was made. */
  session?: string;
}

/**
 * Whether a request belongs to another session than the present one. The token for the recovery of a password belongs
 * to no session: it may be used by a visitor, even while the last member is still being logged out.
 */
export function isOfAnotherSession({ headers: { Authorization }, session }: SessionRequest): boolean {
  const state = store.getState();
  const token = getTokenUsuarioLogado(state);
  if (!Authorization || Authorization === token) return false;
  const isMemberIn = Boolean(token) && !getSaida(state);
  return isMemberIn || Authorization === session;
}

/** Throws if the member's session has changed since the request was made, so that a late answer is dropped. */
export function verifyAuthorization<T>(value: T, request: SessionRequest): T {
  if (isOfAnotherSession(request)) throw new Error('Não autorizado');
  return value;
}

/** Throws if the answer is a web page, such as the login of a Wi-Fi network, or broken JSON. Then it counts as lost. */
export function verifyBody(answer: AxiosResponse): AxiosResponse {
  if (typeof answer.data === 'string' && /^\s*[<{[]/.test(answer.data))
    throw new AxiosError('Resposta inesperada', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request);
  return answer;
}

const keepers = new Set<object>();

/** Until the returned function is called, a 401 doesn't end the session. The next one afterwards does. */
export function keepSession() {
  const keeper = {};
  keepers.add(keeper);
  return () => void keepers.delete(keeper);
}

export const isSessionKept = () => keepers.size > 0;
