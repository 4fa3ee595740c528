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
 * Whether a request was made for another session than the present one. A visitor may carry a token too, that of a
 * password's recovery: it belongs to no session. So may whoever gets in while the last member's logout is on its way.
 */
export function isOfAnotherSession({ headers: { Authorization }, session }: SessionRequest): boolean {
  const state = store.getState();
  const token = getTokenUsuarioLogado(state);
  if (!Authorization || Authorization === token) return false;
  const isMemberIn = Boolean(token) && !getSaida(state);
  return isMemberIn || Authorization === session;
}

/** Gives the value on, unless the member's session has changed since the request was made. */
export function verifyAuthorization<T>(value: T, request: SessionRequest): T {
  if (isOfAnotherSession(request)) throw new Error('Não autorizado');
  return value;
}

/** Takes a web page, such as a Wi-Fi login, or broken JSON for a lost answer. */
export function verifyBody(answer: AxiosResponse): AxiosResponse {
  if (typeof answer.data === 'string' && /^\s*[<{[]/.test(answer.data))
    throw new AxiosError('Resposta inesperada', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request);
  return answer;
}
