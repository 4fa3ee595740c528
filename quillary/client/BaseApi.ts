import axios, { type AxiosRequestConfig } from 'axios';
import { withoutNullItems } from '../../src/platform/http/withoutNullItems';
import { getFormState } from '../store';
import type { FormDefinition, FormValues, SurveyResult } from '../types';
import { getEnviroment } from './environments';

/** A failure whose message members may read, unlike those of the HTTP library and the JSON parser. */
export class ClientError extends Error {}

/** A refusal by the service. It is an answer, unlike silence or a server in trouble. */
export class RefusedError extends Error {}

const POST_LIMIT_MS = 5000;

interface Reply<Data> {
  status?: boolean | number;
  data?: Data;
  mensagem?: string;
}

export interface SavedAnswers {
  formVersion?: string | number | null;
  data?: FormValues;
}

interface ClientSettings {
  clientKey?: string;
  idForm?: string;
  enviroment?: string;
}

type Version = string | number | null | undefined;

const path = (...segments: (string | undefined)[]) =>
  segments.map((part) => `/${encodeURIComponent(part ?? '')}`).join('');
const versionQuery = (version: Version) => (version == null ? '' : `?v=${encodeURIComponent(version)}`);

/** HTTP headers allow only ASCII; in JSON every other character can be escaped. */
const asciiJson = (text: string) =>
  text.replace(/[^\x20-\x7e]/g, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Waits for a request, but not for ever. */
async function withTimeout<Answer>(
  request: Promise<Answer>,
  ms = 30000,
  message = 'Não foi possível se conectar a internet!',
): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new ClientError(message)), ms);
  });
  try {
    return await Promise.race([request, limit]);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Sends a request and reads the reply as JSON, whatever its HTTP status. A failure has only a message, since the HTTP
 * library's own errors contain the whole request, with what the member typed.
 */
async function send<Data>(request: AxiosRequestConfig, limit?: number) {
  const reply = axios
    .request<string>({ ...request, responseType: 'text', transformResponse: (text) => text, validateStatus: null })
    .catch((error: Error) => {
      throw new Error(error.message);
    });
  const { status, data } = await withTimeout(reply, limit);
  return { status, body: (empty = '') => JSON.parse(data || empty) as Data };
}

/**
 * Fields whose lists keep their `null` items: rules, which handle `null` and could give another result without it, and
 * lists that go back to the service unchanged.
 */
const kept = [
  ...[
    'conditional',
    'requiredConditional',
    'hiddenConditional',
    'disabledConditional',
    'filterGroup',
    'filterSubGroup',
  ],
  ...['value', 'securityGroup'],
];

const get = async <Data>(url: string, headers?: Record<string, string>) =>
  withoutNullItems((await send<Data>({ url, headers })).body(), kept);

/** Client of the form service, for one form: built on the form's state or, before that exists, on a record. */
export class BaseApi {
  readonly formulario: ClientSettings;
  readonly baseUrl: string;
  readonly middlewareUrl: string;
  readonly baseHeaders = { Accept: 'application/json', 'Content-Type': 'application/json' };

  constructor(formReduxId: string | null = null, record: ClientSettings = {}) {
    const formulario = formReduxId ? getFormState(formReduxId) : record;
    if (!formulario) throw new Error(`The form ${formReduxId} was never loaded.`);
    const { baseUrl, middlewareUrl } = getEnviroment(formulario.enviroment);
    this.formulario = formulario;
    this.baseUrl = baseUrl;
    this.middlewareUrl = middlewareUrl.replace('/{clientKey}', () => path(formulario.clientKey));
  }

  getForm(clientKey: string, idForm: string) {
    return this.getFormVersion(clientKey, idForm);
  }

  getFormVersion(clientKey: string, idForm: string, version?: Version) {
    return get<Reply<FormDefinition>>(`${this.baseUrl}${path(clientKey, 'form', idForm)}${versionQuery(version)}`);
  }

  getSurvey(clientKey: string, idSurvey: string, version?: Version) {
    return get<Reply<FormDefinition>>(`${this.baseUrl}${path(clientKey, 'survey', idSurvey)}${versionQuery(version)}`);
  }

  /** Keeps `null` items too: a member's answers stay as they were saved. */
  async getFormDataId(clientKey: string, idForm: string, idData: string) {
    const url = `${this.baseUrl}${path(clientKey, 'form', idForm, 'data', idData)}`;
    return (await send<Reply<SavedAnswers>>({ url })).body();
  }

  /** The query is sent as headers: order, limit, search text and filters. */
  getResource(idResource: string, query: Record<string, string | number>) {
    const headers = Object.entries(query).map(([name, value]) => [name, asciiJson(String(value))]);
    const url = `${this.baseUrl}${path(this.formulario.clientKey, 'resource', idResource, 'data')}`;
    return get<Reply<Record<string, unknown>[]>>(url, Object.fromEntries(headers));
  }

  /** Asks the form service to call `url` with this header and body. */
  async getByMiddleware(url: string, header: object = {}, body: object = {}, securityGroup?: unknown) {
    const reply = await this.post<Reply<unknown>>(this.middlewareUrl, { header, url, body, securityGroup });
    if (reply.status !== 200) throw new (reply.status < 500 ? RefusedError : Error)('Internal server error.');
    // An empty answer is one, too.
    return withoutNullItems(reply.body('null'), kept);
  }

  async saveForm(answers: FormValues = {}) {
    const { clientKey, idForm } = this.formulario;
    return (await this.post<unknown>(`${this.baseUrl}${path(clientKey, 'form', idForm, 'data')}`, answers)).body();
  }

  async saveSurvey(idSurvey: string, result: SurveyResult | object = {}) {
    const url = `${this.baseUrl}${path(this.formulario.clientKey, 'survey', idSurvey, 'data')}`;
    return (await this.post<unknown>(url, result)).body();
  }

  private post<Data>(url: string, body: object) {
    return send<Data>({ method: 'POST', url, headers: this.baseHeaders, data: JSON.stringify(body) }, POST_LIMIT_MS);
  }
}
