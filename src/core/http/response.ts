import { HttpStatusCode, isAxiosError } from 'axios';
import { gatewayErrors } from '../../platform/http/gatewayErrors';
import { mensagensPadrao } from '../messages';
import type { ResponseApi, Talvez } from '../types';
import { findReason } from './reason';

const base = { internetConnection: true, status: false, statusCode: 500, message: '', data: {} };

interface Answer {
  status: number;
  data?: unknown;
}

/** Servers give their reason under either name. */
interface Reason {
  message?: unknown;
  mensagem?: unknown;
}

interface ErrorBody extends Reason {
  data?: unknown;
  critical?: ResponseApi['critical'];
}

export const responseSuccess = ({ status, data }: Answer): ResponseApi => ({
  ...base,
  delivery: 'answered',
  status: true,
  statusCode: status,
  data: data === '' ? {} : (data ?? {}),
});

function findDelivery(error: unknown, answer: Answer | undefined): ResponseApi['delivery'] {
  if (answer?.status) return gatewayErrors.includes(answer.status) ? 'lost' : 'answered';
  return isAxiosError(error) && error.request ? 'lost' : undefined;
}

/**
 * Firewalls refuse a request before the server has seen it: with a web page, a line with a number, or JSON that names them.
 * No server of ours does: its refusal is JSON of its own, whatever the type says.
 */
function isOfFirewall({ status, data }: Answer) {
  if (status !== HttpStatusCode.Forbidden) return false;
  if (typeof data === 'string') return /^\s*(<|error code: \d+\s*$)/.test(data);
  return Object(data).cloudflare_error === true;
}

const findStatus = (answer: Answer | undefined) =>
  answer?.status && !isOfFirewall(answer) ? answer.status : base.statusCode;

/**
 * The response of a failed call, with the server's message. If no answer came, or not the server's own, its status is that
 * of a server error.
 */
export function responseError(error?: unknown): ResponseApi {
  const answer = (error as { response?: Answer } | undefined)?.response;
  const body = answer?.data as ErrorBody | null | undefined;
  return {
    ...base,
    delivery: findDelivery(error, answer),
    statusCode: findStatus(answer),
    message: findReason(body?.message, body?.mensagem) ?? mensagensPadrao.mensagemErroApi,
    data: body?.data,
    critical: body?.critical,
  };
}

/**
 * The response to a sending. Some servers refuse with status 200, and only the body says `status: false`. Not for what is
 * only read: there `status` may mean something else.
 */
export function judgeSending<T>(response: ResponseApi<T>): ResponseApi<T> {
  const body = response.data as (ErrorBody & { status?: unknown }) | null | undefined;
  if (!response.status || body?.status !== false) return response;
  const inner = (body.data ?? {}) as Reason;
  const data = { ...body, message: findReason(body.message, body.mensagem, inner.mensagem, inner.message) };
  return responseError({ response: { status: response.statusCode, data } }) as ResponseApi<T>;
}

export const responseWithoutInternet = (): ResponseApi => ({
  ...base,
  internetConnection: false,
  delivery: 'notSent',
  statusCode: null,
  message: mensagensPadrao.mensagemSemInternet,
});

/** Whether no answer came: the request was not sent, or may not have arrived. */
export const isUnanswered = (response: Talvez<Partial<ResponseApi>>) =>
  response?.delivery === 'notSent' || response?.delivery === 'lost';

/** The request took too long to arrive, or there were too many. Neither says anything about what was asked. */
const refusedUnread = [408, 429];

const isInTrouble = (status: number) => status >= 500 || refusedUnread.includes(status);

/** Whether the server was silent or in trouble, so that it may answer the same question later. */
export const isUnavailable = (response: Talvez<Partial<ResponseApi>>) =>
  isUnanswered(response) || (response?.delivery === 'answered' && isInTrouble(Number(response.statusCode)));

/** Whether the server has decided. It hasn't if it was unavailable, or if nothing was asked. */
export const isDecided = (response: Talvez<Partial<ResponseApi>>) =>
  response?.delivery === 'answered' && !isUnavailable(response);

/**
 * The response to a load. If something is shown, a body that says `status: false`, as under maintenance, counts as a
 * server in trouble: it must not pass for an empty list. An empty answer does mean that there is nothing.
 */
export function judgeLoad<T>(response: ResponseApi<T>, hasContent: boolean): ResponseApi<T> {
  const data = response.data as ErrorBody & { status?: unknown };
  if (!hasContent || !response.status || data.status !== false) return response;
  return responseError({ response: { status: 500, data } }) as ResponseApi<T>;
}
