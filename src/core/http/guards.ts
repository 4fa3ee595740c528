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
 * Whether a request was made for another session than the present one. The recovery of a password has a token that
 * belongs to no session. It may run for a visitor, also while the last member's logout is still running.
 */
export function isOfAnotherSession({ headers: { Authorization }, session }: SessionRequest): boolean {
  const state = store.getState();
  const token = getTokenUsuarioLogado(state);
  if (!Authorization || Authorization === token) return false;
  const isMemberIn = Boolean(token) && !getSaida(state);
  return isMemberIn || Authorization === session;
}

/** Drops a late answer: it throws if the member's session has changed since the request was made. */
export function verifyAuthorization<T>(value: T, request: SessionRequest): T {
  if (isOfAnotherSession(request)) throw new Error('Não autorizado');
  return value;
}

/** A web page, such as a Wi-Fi login, and broken JSON count as a lost answer. */
export function verifyBody(answer: AxiosResponse): AxiosResponse {
  if (typeof answer.data === 'string' && /^\s*[<{[]/.test(answer.data))
    throw new AxiosError('Resposta inesperada', AxiosError.ERR_BAD_RESPONSE, answer.config, answer.request);
  return answer;
}
