import axios, { type AxiosRequestConfig } from 'axios';
import type { AuthConfig } from '../types';

const LIMIT_MS = 30_000;

export const isSuccess = (status: number) => status >= 200 && status < 300;

/** Any status is an answer, and its body is text. */
export const request = (config: AxiosRequestConfig) =>
  axios.request<string>({ timeout: LIMIT_MS, ...config, responseType: 'text', validateStatus: null });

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
