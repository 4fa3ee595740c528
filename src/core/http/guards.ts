import { getTokenUsuarioLogado } from '../member/slice';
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
 * password's recovery: it belongs to no session.
 */
export function isOfAnotherSession({ headers: { Authorization }, session }: SessionRequest): boolean {
  const token = getTokenUsuarioLogado(store.getState());
  if (!Authorization || Authorization === token) return false;
  return Boolean(token) || Authorization === session;
}

/** Gives the value on, unless the member's session has changed since the request was made. */
export function verifyAuthorization<T>(value: T, request: SessionRequest): T {
  if (isOfAnotherSession(request)) throw new Error('Não autorizado');
  return value;
}

/** Refuses a web page, such as a Wi-Fi login, or broken JSON in place of an answer. */
export function verifyBody<T extends { data?: unknown }>(answer: T): T {
  if (typeof answer.data === 'string' && /^\s*[<{[]/.test(answer.data)) throw new Error('Resposta inesperada');
  return answer;
}
