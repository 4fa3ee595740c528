/*
 * Finds the route for a call and takes the call through its checks before the handler runs. The
 * result of findRoute goes into answerTo, whose errors the caller must pass to refuse to get a
 * reply. The order of the checks matters, since one of them uses up a call of the member's
 * session.
 */
import type { Operator } from '../data/operator.ts';
import { withAddresses } from './addresses.ts';
import { findHeaderFault, isPlatform, type Opened, openEnvelope } from './contract.ts';
import { insist, type Raw, Refusal, Reply, type Route } from './route.ts';
import type { Session, Sessions } from './sessions.ts';
import { findFault } from './shape.ts';
import type { Received } from './types.ts';

interface Found {
  route?: Route;
  params: Record<string, string>;
  /** The methods that this address accepts. */
  methods: string[];
}

/**
 * The first route that fits both path and method wins, so the order of the list counts. If only
 * the path fits, the methods are gathered: a POST to an address with GET and PUT routes yields
 * ['GET', 'PUT'], which answerTo names in its 400.
 */
export function findRoute(routes: Route[], method: string, path: string): Found {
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
  const parts = Object.entries(match.groups ?? {});
  // Decoding follows matching, so an escaped slash doesn't split a segment: "a%2Fb" fits ":id" and
  // gives "a/b".
  return Object.fromEntries(parts.map(([name, value]) => [name, decodeURIComponent(value)]));
}

interface Setting {
  /** Address of these services as the caller reached them. */
  url: string;
  sessions: Sessions;
  operators: Operator[];
  raw: Raw;
  /** Sent instead of the route's own answer. */
  reply?: Reply;
}

/** Checks a call against the contract of its route, and lets the route answer it. */
export async function answerTo(received: Received, found: Found, setting: Setting): Promise<Reply> {
  const { url, sessions, operators, raw, reply } = setting;
  const { route, params, methods } = found;
  const { headers, query, path, method } = received;
  if (!route) {
    if (methods.length === 0) throw new Refusal(404, `Não há serviço no endereço ${path}.`);
    throw new Refusal(400, `O endereço ${path} aceita ${methods.join(' ou ')}, não ${method}.`);
  }
  insist(findHeaderFault(headers, route.headers));
  if (!route.raw) insist(findFault(query, route.query, 'A consulta'));
  if (query.plataforma !== undefined && !isPlatform(query.plataforma))
    insist('A plataforma deve ser "android" ou "ios".');

  const bundle = headers.bundle ?? query.bundle;
  // Either bundle identifies the operator here, but routes with a urlBase go on to accept only the
  // one in aplicacao.
  const operator = operators.find(({ aplicacao, ownBundle }) => aplicacao.bundle === bundle || ownBundle === bundle);
  const session = sessions.find(headers.authorization, operator);
  if (route.urlBase) {
    if (operator?.aplicacao.bundle !== bundle) insist('O bundle do cabeçalho não é de nenhuma operadora.');
    if (headers.kxhash !== operator?.aplicacao.kxhash) insist('O cabeçalho "kxhash" não é o da configuração.');
    // Faults found above cost the session nothing, whereas a faulty body does, as it is read
    // afterwards.
    if (route.member) serveMember(session);
  }
  const { payload, pushTokens = {} } = readPayload(route, received);
  // A set reply replaces only the handler. The call must still pass every check above, and it
  // counts against the session.
  if (reply) return reply;
  const call = { url, operator, member: session?.member, params, query, headers, payload, pushTokens, raw };
  // Read before the handler, which may change it. The header needs the flag both before and after:
  // a handler that clears it gets none, and one that sets it leaves the header to a later call.
  const wasRenewed = session?.renewed;
  const result = await route.handle(call);
  // Picture paths are completed only in plain results; a Reply goes out as the handler built it.
  const answer = result instanceof Reply ? result : new Reply(withAddresses(result, url));
  return wasRenewed && session?.renewed ? withReloginHeader(answer) : answer;
}

function serveMember(session: Session | undefined) {
  // With callsLeft at 1 this call is served and leaves 0, and the next one gets the 401.
  if (!session || session.callsLeft <= 0) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
  session.callsLeft -= 1;
}

/** Adds the header that tells the application to fetch the member's new data. */
const withReloginHeader = ({ body, status, headers }: Reply) =>
  new Reply(body, { status, headers: { ...headers, relogindisponivel: '1' } });

function readPayload(route: Route, { body, headers }: Received): Pick<Opened, 'payload' | 'pushTokens'> {
  if (!route.body) {
    if (body !== undefined) insist('Este serviço não recebe corpo.');
    return {};
  }
  const opened: Opened = route.envelope ? openEnvelope(body, headers) : { payload: body };
  // The payload's shape is looked at only if the envelope had no fault, as there is no payload
  // otherwise.
  insist(opened.fault ?? findFault(opened.payload, route.body, 'O corpo'));
  return opened;
}

export function refuse(error: unknown): Reply {
  if (error instanceof Refusal)
    return new Reply({ message: error.message, ...error.details }, { status: error.status });
  // The caller learns nothing of an unexpected error; serve logs where it arose.
  return new Reply({ message: 'O serviço falhou.' }, { status: 500 });
}
