import { HttpStatusCode, isAxiosError } from 'axios';
import { gatewayErrors } from '../../platform/http/gatewayErrors';
import { isHollow } from '../helpers/values';
import { mensagensPadrao } from '../messages';
import type { ResponseApi, Talvez } from '../types';
import { type Answer, findReason } from './reason';

const base = { internetConnection: true, status: false, statusCode: 500, message: '', data: {} };

interface ErrorBody {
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
    message: (answer && findReason(answer)) ?? mensagensPadrao.mensagemErroApi,
    data: body?.data,
    critical: body?.critical,
  };
}

interface Verdict extends ErrorBody {
  status?: unknown;
  success?: unknown;
  error?: unknown;
  errors?: unknown;
}

/** Some servers say with each answer that there was no error: `{ code: '0', message: null }`. */
const saysSomething = (part: unknown): boolean =>
  typeof part === 'object'
    ? Object.values(part ?? {}).some(saysSomething)
    : !/^(0|false|null|undefined|)$/i.test(String(part));

const isErrorStatus = (status: unknown) => /^[45]\d\d$/.test(String(status));

const isRefusal = ({ status, success, error, errors }: Verdict) =>
  status === false ||
  success === false ||
  /^error?$/i.test(String(status)) ||
  isErrorStatus(status) ||
  saysSomething(error) ||
  saysSomething(errors);

/**
 * The response to a sending. Some servers refuse with status 200, and only the body says so. With a `flag`, the `data` of a
 * success set it; without a record there, nothing is known. Not for what is only read: there `status` may mean something
 * else.
 */
export function judgeSending<T>(response: ResponseApi<T>, flag?: string): ResponseApi<T> {
  const body = Object(response.data) as Verdict;
  const record = typeof body.data === 'object' ? body.data : undefined;
  const lacksFlag = flag !== undefined && !isHollow(record) && !Object(record)[flag];
  if (!response.status || !(isRefusal(body) || lacksFlag)) return response;
  const status = isErrorStatus(body.status) ? Number(body.status) : response.statusCode;
  return responseError({ response: { status, data: body } }) as ResponseApi<T>;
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

/** What the server says about its answer, if it says anything. */
export const reasonOf = ({ status, message, data }: ResponseApi) => {
  if (status) return findReason({ status: HttpStatusCode.Ok, data });
  return message === mensagensPadrao.mensagemErroApi ? undefined : message;
};

const isRefused = ({ status, data }: ResponseApi) => status && Object(data).status === false;

const ofTrouble =
  /sistema|servidor|servi[cç]o|conex[aã]o|manuten[cç][aã]o|\berro\b|falha|n[aã]o (foi poss[ií]vel|conseguimos)|tempor[aá]ri|instab/i;
const ofNothing = /^\s*(nenhum|n[aã]o (h[aá]|localizamos|encontramos)\s)|n[aã]o (foi |foram )?(encontrad|localizad)/i;

/** Whether a body that says `status: false` speaks of what was asked for, and not of trouble. */
export function isVerdict(response: ResponseApi) {
  const reason = reasonOf(response);
  return isRefused(response) && reason !== undefined && !ofTrouble.test(reason);
}

/** Whether the server has nothing of what was asked for. It says so with status 404, or by a reason. */
export const isNone = (response: ResponseApi) =>
  response.statusCode === HttpStatusCode.NotFound || (isVerdict(response) && ofNothing.test(reasonOf(response) ?? ''));

const isOfTrouble = (reason = '') => ofTrouble.test(reason) && !ofNothing.test(reason);

/**
 * The response to a load. A body that says `status: false` counts as a server in trouble if its reason says so, as under
 * maintenance, or if something is shown: it must not pass for an empty list. An empty answer does mean that there is
 * nothing.
 */
export function judgeLoad<T>(response: ResponseApi<T>, hasContent: boolean): ResponseApi<T> {
  if (!isRefused(response) || !(hasContent || isOfTrouble(reasonOf(response)))) return response;
  return responseError({ response: { status: 500, data: response.data } }) as ResponseApi<T>;
}

/** The same for a list, which is empty if the server has none. */
export const judgeList = <T>(response: ResponseApi<T>, hasContent: boolean): ResponseApi<T> =>
  isNone(response) ? { ...response, status: true, data: {} as T } : judgeLoad(response, hasContent);
