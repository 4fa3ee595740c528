/*
 * Runs a local HTTP server that records the requests it receives and replies as a test decides.
 * Starting it also points the production API host at it, so the host must be read after the start.
 * A request is read to its end and recorded before `answer` sees it.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { build } from '../../platform/build';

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
  /** A text goes out as it is, anything else as JSON. */
  body?: unknown;
}

const parse = (text: string): unknown => (text ? JSON.parse(text) : undefined);

/** For tests: a server of one's own in the place of the platform's. `answer` decides what each call gets. */
export async function startTestServer() {
  const received: Received[] = [];
  // The handler looks up `answer` on this object at every request, so a test can replace it after
  // the start.
  const state = { received, url: '', answer: (_request: Received): Answer | Promise<Answer> => ({}), close: () => {} };
  const server = createServer(async (request, response) => {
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
  });
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  state.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  state.close = () => {
    // Open connections would otherwise keep the server from finishing its close.
    server.closeAllConnections();
    server.close();
  };
  build.settings.environments.production.apiHost = state.url;
  return state;
}
