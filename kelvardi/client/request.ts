import axios, { type AxiosRequestConfig } from 'axios';
import type { AuthConfig } from '../types';

const LIMIT_MS = 30_000;

export const isSuccess = (status: number) => status >= 200 && status < 300;

let membersGone = 0;

/** For a logout: nobody hears any more of what was asked until now. */
export const forgetRequests = () => void membersGone++;

/** Any status is an answer, and its body is text. What a logout has overtaken never settles. */
export async function request(config: AxiosRequestConfig) {
  const before = membersGone;
  try {
    return await axios.request<string>({ timeout: LIMIT_MS, ...config, responseType: 'text', validateStatus: null });
  } finally {
    if (before !== membersGone) await new Promise(() => {});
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
