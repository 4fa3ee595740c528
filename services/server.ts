import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { findHeaderFault, isPlatform, openEnvelope } from './contract.ts';
import { controlRoutes } from './control.ts';
import { findOperator, operators } from './data/operators.ts';
import { type Mode, planOf } from './modes.ts';
import { type Call, Refusal, Reply, type Route } from './route.ts';
import { featureRoutes } from './routes/index.ts';
import { findFault } from './shape.ts';

/** One call as it arrived, for tests to look into. */
export interface Received {
  time: Date;
  route: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  /** The whole body, envelope included. */
  body: unknown;
  status: number;
  /** Why it was refused. Names fields, never their contents. */
  refusal?: string;
}

export interface Services {
  url: string;
  port: number;
  /** Makes a route behave differently, for good or for the next `times` calls. */
  set: (route: string, mode: Mode, times?: number) => void;
  /** All routes answer normally again. */
  reset: () => void;
  /** The calls that arrived so far, the oldest first; of one route or of all. */
  received: (route?: string) => Received[];
  close: () => Promise<void>;
}

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** Called after each answer. */
  onCall?: (call: Received) => void;
}

const kept = 500;

export async function startServices({ port = 0, onCall }: Options = {}): Promise<Services> {
  const calls: Received[] = [];
  const inForce = new Map<string, { mode: Mode; left: number }>();
  const features = featureRoutes();
  const names = new Set(features.map(({ name }) => name));

  const set: Services['set'] = (name, mode, times = Number.POSITIVE_INFINITY) => {
    if (!names.has(name)) throw new Error(`There is no route "${name}". There are: ${[...names].join(', ')}.`);
    if (mode === 'normal') inForce.delete(name);
    else inForce.set(name, { mode, left: times });
  };

  const takeMode = (name: string): Mode => {
    const entry = inForce.get(name);
    if (!entry) return 'normal';
    entry.left -= 1;
    if (entry.left <= 0) inForce.delete(name);
    return entry.mode;
  };

  const control = controlRoutes({
    names: [...names],
    calls,
    set,
    modeOf: (name) => inForce.get(name)?.mode ?? 'normal',
  });

  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    allowBrowser(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    const found = findRoute([...features, ...control], request.method ?? '', url.pathname);
    const name = found.route?.name ?? '';
    const call: Received = {
      time: new Date(),
      route: name,
      method: request.method ?? '',
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: request.headers as Received['headers'],
      body: undefined,
      status: 0,
    };
    const plan = planOf(takeMode(name));
    let answer: Reply;
    try {
      call.body = await readBody(request);
      answer = await answerTo(call, found, url.origin);
    } catch (error) {
      answer = refuse(error);
      call.refusal = error instanceof Error ? error.message : String(error);
    }
    if (!names.has(name) && found.route) return send(response, answer);
    call.status = plan.cut ? 0 : (plan.status ?? answer.status);
    calls.push(call);
    if (calls.length > kept) calls.shift();
    if (plan.delay) await new Promise((resolve) => setTimeout(resolve, plan.delay));
    onCall?.(call);
    if (plan.cut) return request.socket.destroy();
    const body = plan.text !== undefined ? Buffer.from(plan.text) : (plan.body ?? answer.body);
    send(response, new Reply(body, { status: call.status, headers: { ...answer.headers, ...plan.headers } }));
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, resolve);
  });
  const taken = (server.address() as AddressInfo).port;
  return {
    url: `http://localhost:${taken}`,
    port: taken,
    set,
    reset: () => inForce.clear(),
    received: (route) => (route === undefined ? [...calls] : calls.filter((call) => call.route === route)),
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

/** The application runs in the browser under a host name of its own for each operator. */
function allowBrowser(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin || !/^http:\/\/([\w-]+\.)?localhost(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, HEAD, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
  response.setHeader('Access-Control-Max-Age', '600');
}

interface Found {
  route?: Route;
  params: Record<string, string>;
  /** Methods that this address does take. */
  methods: string[];
}

function findRoute(routes: Route[], method: string, path: string): Found {
  const methods: string[] = [];
  for (const route of routes) {
    const params = matchPath(route.path, path);
    if (!params) continue;
    if (route.method === method) return { route, params, methods };
    methods.push(route.method);
  }
  return { params: {}, methods };
}

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const expression = pattern.replace(/:(\w+)/g, '(?<$1>[^/]+)').replace('*', '(?<rest>.+)');
  const match = path.match(new RegExp(`^${expression}$`));
  if (!match) return undefined;
  return Object.fromEntries(
    Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]),
  );
}

async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const text = Buffer.concat(parts).toString('utf8');
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, 'O corpo não é um JSON válido.');
  }
}

async function answerTo(received: Received, { route, params, methods }: Found, url: string): Promise<Reply> {
  if (!route) {
    if (methods.length === 0) throw new Refusal(404, `Não há serviço no endereço ${received.path}.`);
    throw new Refusal(400, `O endereço ${received.path} aceita ${methods.join(' ou ')}, não ${received.method}.`);
  }
  const { headers, query } = received;
  const insist = (fault: string | undefined) => {
    if (fault) throw new Refusal(400, fault);
  };
  insist(findHeaderFault(headers, route.headers));
  insist(findFault(query, route.query, 'A consulta'));
  if (query.plataforma !== undefined && !isPlatform(query.plataforma))
    insist('A plataforma deve ser "android" ou "ios".');

  const bundle = headers.bundle ?? query.bundle;
  const operator = findOperator(bundle) ?? operators.find(({ ownBundle }) => ownBundle === bundle);
  if (route.urlBase && !findOperator(bundle)) insist('O bundle do cabeçalho não é de nenhuma operadora.');
  if (route.urlBase && headers.kxhash !== operator?.aplicacao.kxhash)
    insist('O cabeçalho "kxhash" não é o da configuração.');

  let payload = received.body;
  if (route.envelope) {
    const opened = openEnvelope(payload, String(bundle));
    insist(opened.fault);
    payload = opened.payload;
  }
  if (route.body) insist(findFault(payload, route.body, 'O corpo'));
  else if (payload !== undefined) insist('Este serviço não recebe corpo.');

  const call = { url, operator, params, query, headers, payload } as Call;
  const result = await route.handle(call);
  return result instanceof Reply ? result : new Reply(result);
}

function refuse(error: unknown): Reply {
  if (error instanceof Refusal)
    return new Reply({ message: error.message, ...error.details }, { status: error.status });
  return new Reply({ message: 'O serviço falhou.' }, { status: 500 });
}

function send(response: ServerResponse, { body, status, headers }: Reply) {
  const raw = Buffer.isBuffer(body);
  const content = raw ? body : body === undefined ? '' : JSON.stringify(body);
  const type = raw ? {} : { 'Content-Type': 'application/json; charset=utf-8' };
  response.writeHead(status, { ...type, ...headers }).end(content);
}
