import { getTokenUsuarioLogado } from '../../session/slice';
import { getNetInfo } from '../network/slice';
import { store } from '../store';
import type { RequestHeaders } from './envelope';

export const validateInternetConnection = () => getNetInfo(store.getState()).isConnected;

/** Whether a request was made for another session than the present one. */
export function isOfAnotherSession({ headers }: { headers: RequestHeaders }): boolean {
  const token = getTokenUsuarioLogado(store.getState());
  return Boolean(token && headers.Authorization && headers.Authorization !== token);
}

/** Gives the value on, unless the member's token has changed since the request was made. */
export function verifyAuthorization<T>(value: T, request: { headers: RequestHeaders }): T {
  if (isOfAnotherSession(request)) throw new Error('Não autorizado');
  return value;
}

/** Refuses a web page, such as a Wi-Fi login, or broken JSON in place of an answer. */
export function verifyBody<T extends { data?: unknown }>(answer: T): T {
  if (typeof answer.data === 'string' && /^\s*[<{[]/.test(answer.data)) throw new Error('Resposta inesperada');
  return answer;
}
