/*
 * Runs a local HTTP server that matches each request first against the control routes and then
 * against the feature routes. A feature call is read whole, passed to the route's current
 * behaviour and to answerTo, logged, and then sent, delayed or cut. The log, the sessions, the
 * messages and the behaviour live in the closure of startServices, so the returned functions see
 * and change the same state as the request handler.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { URL } from 'node:url';
import { Accounts } from './accounts.ts';
import { withAddresses } from './addresses.ts';
import { Behaviour } from './behaviour.ts';
import { controlRoutes } from './control.ts';
import { findMember } from './data/members.ts';
import { answerTo, findRoute, refuse } from './dispatch.ts';
import { Refusal, type Reply } from './route.ts';
import { featureRoutes } from './routes/index.ts';
import { Sessions } from './sessions.ts';
import type { Message, Received, Services } from './types.ts';

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** Called after each answer. */
  onCall?: (call: Received) => void;
  /** Called for each text message and e-mail, which nobody else delivers. */
  onMessage?: (message: Message) => void;
}

/**
 * Once the log is longer than this its oldest entry goes: the 501st call pushes out the first.
 */
const callsKept = 500;

export async function startServices({ port = 0, onCall, onMessage }: Options = {}): Promise<Services> {
  const calls: Received[] = [];
  const sessions = new Sessions();
  const messages: Message[] = [];
  const deliver = (message: Message) => {
    messages.push(message);
    onMessage?.(message);
  };
  const features = featureRoutes({ sessions, accounts: new Accounts(), send: deliver });
  // Routes may share a name. The set folds them into one entry, so a single setting governs them
  // all.
  const behaviour = new Behaviour([...new Set(features.map(({ name }) => name))]);
  const control = controlRoutes({ behaviour, calls });

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // A request carries only path and query, so the Host header supplies the base. The resulting
    // origin is also what answerTo puts before picture paths.
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    allowBrowser(request, response);
    // A preflight ends here, so it is neither logged nor counted against a setting with a limited
    // number of calls.
    if (request.method === 'OPTIONS') return response.writeHead(204).end();

    const call = await receive(request, url);
    // The control page works whatever the routes are set to, and its own calls aren't kept.
    const controlling = findRoute(control, call.method, call.path);
    if (controlling.route)
      return send(response, await answerTo(call, controlling, { url: url.origin, sessions }).catch(refuse));

    const found = findRoute(features, call.method, call.path);
    call.route = found.route?.name ?? '';
    // Call this once per request, because it counts down. After set(name, mode, 2) the first call
    // leaves 1, the second leaves 0 and removes the entry, and the third is normal again.
    const { cut, delay, reply, headers } = behaviour.take(call.route);
    // A cut "before" skips the route, so nothing it does takes place. With any other cut the route
    // runs and may change state, though the caller gets no answer.
    const answer =
      cut === 'before'
        ? undefined
        : await answerTo(call, found, { url: url.origin, sessions, reply }).catch((error) => {
            call.refusal = error instanceof Refusal ? error.message : `falhou ${placeOf(error)}`;
            return refuse(error);
          });
    // Status 0 marks a call that was cut. The entry is logged before the delay, so a test can see
    // the call while its caller is still waiting.
    call.status = answer && !cut ? answer.status : 0;
    calls.push(call);
    if (calls.length > callsKept) calls.shift();
    onCall?.(call);
    if (delay) await setTimeout(delay);
    if (!answer || cut) return request.socket.destroy();
    send(response, answer, headers);
  }

  const server = createServer((request, response) => {
    // Whoever hangs up in the middle ends only their own call.
    serve(request, response).catch(() => response.destroy());
  });

  await listen(server, port);
  // With port 0 the system chooses, so the real port is known only after listening has begun.
  const taken = (server.address() as AddressInfo).port;
  const url = `http://localhost:${taken}`;
  return {
    url,
    port: taken,
    set: (route, mode, times) => behaviour.set(route, mode, times),
    reset: () => behaviour.reset(),
    // Both branches give a new array, so later calls don't alter a list already handed out.
    received: (route) => (route === undefined ? [...calls] : calls.filter((call) => call.route === route)),
    // The JSON round trip in withAddresses hands out a copy, which doesn't follow later changes to
    // the session.
    signIn: (login) => withAddresses(sessions.open(findMember(login)), url),
    messages: () => [...messages],
    close: () => close(server),
  };
}

const listen = (server: Server, port: number) =>
  new Promise<void>((resolve, reject) => {
    // A port in use is reported by an "error" event and not by the listen callback, so both are
    // needed to settle the promise.
    server.once('error', reject);
    server.listen(port, resolve);
  });

const close = (server: Server) =>
  new Promise<void>((resolve) => {
    // The callback waits for open connections, which closeAllConnections then ends; a delayed or
    // idle one would otherwise hold it up. Its error argument is ignored, so closing a second time
    // resolves too.
    server.close(() => resolve());
    server.closeAllConnections();
  });

/** Where a route broke. The message of an error may hold what somebody typed, so it isn't kept. */
const placeOf = (error: unknown) =>
  (error instanceof Error ? error.stack?.match(/\n\s+(at .+)/)?.[1] : undefined) ?? '';

/** The application runs in the browser under a host name of its own for each operator. */
function allowBrowser(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !/^http:\/\/([\w-]+\.)?localhost(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  // The allowed origin is echoed from the request, so a cache must keep the answers to different
  // origins apart.
  response.setHeader('Vary', 'Origin');
  // Without this, scripts could read only a few standard headers, and "relogindisponivel" would
  // stay hidden from them.
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Max-Age', '600');
}

async function receive(request: IncomingMessage, url: URL): Promise<Received> {
  const parts: Buffer[] = [];
  // The parts are joined before decoding, since a character of several bytes may be split between
  // two of them.
  for await (const part of request) parts.push(part as Buffer);
  // serve fills in the route and the status later. Of a repeated query name the last value stays:
  // "?a=1&a=2" gives { a: '2' }.
  return {
    time: new Date(),
    route: '',
    method: request.method ?? '',
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: request.headers as Received['headers'],
    body: readJson(Buffer.concat(parts).toString('utf8')),
    status: 0,
  };
}

/** What isn't JSON stays text, which no route takes as its body. */
function readJson(text: string): unknown {
  // An absent body must be undefined, because readPayload refuses anything else on a route that
  // takes none.
  if (text === '') return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function send(response: ServerResponse, { body, status, headers }: Reply, more: Record<string, string> = {}) {
  const raw = Buffer.isBuffer(body);
  const content = raw ? body : body === undefined ? '' : JSON.stringify(body);
  const type = raw ? {} : { 'Content-Type': 'application/json; charset=utf-8' };
  // Later spreads win, so a route can replace the JSON content type, and the headers of a
  // behaviour replace both.
  response.writeHead(status, { ...type, ...headers, ...more }).end(content);
}
