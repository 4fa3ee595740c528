// For tests of the server calls and of the workers that make them.

import { createServer, type IncomingHttpHeaders, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Saga } from 'redux-saga';
import { build } from '../../platform/build';
import { alertReducer } from '../alert/slice';
import { bundleConfiguracaoReducer } from '../bundle/slice';
import { esquemaCorReducer } from '../colourScheme/slice';
import { configuradorReducer } from '../config/slice';
import { configureReducerFuncionalidade } from '../functionalityConfig/slice';
import { usuarioReducer } from '../member/slice';
import { netInfoReducer } from '../network/slice';
import { pushNotificationReducer } from '../push/slice';
import { store } from '../store';

interface Received {
  method?: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
}

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  /** A text is sent as it is, anything else as JSON. */
  body?: unknown;
}

const parse = (text: string): unknown => (text ? JSON.parse(text) : undefined);

/** A server for the tests of calls. Its `answer` is called for each request. */
export async function startTestServer() {
  const received: Received[] = [];
  const state = { received, url: '', answer: (_request: Received): Answer | Promise<Answer> => ({}), close: () => {} };
  async function serve(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '', 'http://localhost');
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    const call = {
      method: request.method,
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: request.headers,
      body: parse(Buffer.concat(chunks).toString()),
    };
    received.push(call);
    const { status = 200, headers, body = '' } = await state.answer(call);
    response.writeHead(status, headers).end(typeof body === 'string' ? body : JSON.stringify(body));
  }
  // The caller may disconnect while its request is being read.
  const server = createServer((request, response) => void serve(request, response).catch(() => response.destroy()));
  // Never closes idle connections, since that could break a call that is just being sent.
  server.keepAliveTimeout = 0;
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  state.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  state.close = () => {
    server.closeAllConnections();
    server.close();
  };
  build.settings.environments.production.apiHost = state.url;
  return state;
}

interface SeenAction {
  type: string;
  payload?: unknown;
}

/** Gives the store the core's slices and these workers. The result is the growing list of dispatched actions. */
export async function composeTestStore(...workers: Saga[]) {
  const actions: SeenAction[] = [];
  const reducers = {
    alert: alertReducer,
    bundleConfiguracao: bundleConfiguracaoReducer,
    configurador: configuradorReducer,
    esquemaCor: esquemaCorReducer,
    netInfo: netInfoReducer,
    pushNotification: pushNotificationReducer,
    usuario: usuarioReducer,
    configFuncionalidade14: configureReducerFuncionalidade('14'),
    actions: (_: unknown = null, action: SeenAction) => {
      actions.push(action);
      return null;
    },
  };
  await store.compose({
    slices: Object.fromEntries(
      Object.entries(reducers).map(([name, reducer]) => [name, { reducer, owner: 'device', stored: false }]),
    ),
    workers,
    session: {},
  });
  return actions;
}

export async function until(condition: () => boolean) {
  while (!condition()) await new Promise((resolve) => setImmediate(resolve));
}
