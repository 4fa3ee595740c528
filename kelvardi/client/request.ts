import axios, { type AxiosRequestConfig } from 'axios';
import type { AuthConfig } from '../types';

const LIMIT_MS = 30_000;

export const isSuccess = (status: number) => status >= 200 && status < 300;

/** Only the error's message: the HTTP library's own errors carry the whole request, tokens included. */
export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure));

let logouts = 0;

/** For a logout: callers that still wait for an answer never get one, so they can't act for the next member. */
export const forgetRequests = () => void logouts++;

/** Gives every answer, whatever its status, with its body as text. */
export async function request(config: AxiosRequestConfig) {
  const before = logouts;
  try {
    return await axios.request<string>({ timeout: LIMIT_MS, ...config, responseType: 'text', validateStatus: null });
  } finally {
    if (before !== logouts) await new Promise(() => {});
  }
}

export const post = (url: string, { authorization, bundle, instancia_aplicacao }: AuthConfig, body: object) =>
  request({
    method: 'POST',
    url,
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      authorization,
      bundle,
      instancia_aplicacao,
    },
    data: JSON.stringify(body, (_, value) => value ?? undefined),
  });
