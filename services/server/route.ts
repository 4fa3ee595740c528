import type { Member } from '../data/members.ts';
import type { Operator } from '../data/operator.ts';
import { isEnveloped } from './contract.ts';
import type { Kind, Read, Shape, ValueOf } from './shape.ts';

type Method = 'GET' | 'HEAD' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';

/** A request as it came over the wire. */
export interface Raw {
  /** Path and query, still encoded. */
  target: string;
  /** Reads the body. With `bytesPerSecond` it reads slowly, as over a weak connection. */
  read: (bytesPerSecond?: number) => Promise<Buffer>;
}

/** One call after all checks. */
export interface Call<Payload = unknown, Query = Record<string, string>> {
  /** Address of these services as the caller reached them. */
  url: string;
  /** The operator whose bundle the call carries, if any. */
  operator?: Operator;
  /** The member who is logged in, if any. */
  member?: Member;
  /** What stands for `:name` in the route's path. */
  params: Record<string, string>;
  query: Query;
  headers: Record<string, string | undefined>;
  /** The body, without its envelope. */
  payload: Payload;
  /** The envelope's tokens of the device's notifications. */
  pushTokens: { push?: string; voip?: string };
}

type HubCall<Payload, Query, Members> = Call<Payload, Query> & { operator: Operator } & (Members extends true
    ? { member: Member }
    : unknown);

export interface Route {
  /** The name by which tests and the control page refer to it. */
  name: string;
  method: Method;
  /** `:name` stands for one part, a closing `*` for the rest. */
  path: string;
  /** Headers that must be there, each with its allowed values; an empty list allows any. */
  headers: Record<string, string[]>;
  query: Shape;
  /** Fields of the body; a route without them takes no body. */
  body?: Kind | Shape;
  /** Endpoint of the operator's route table that leads here. */
  urlBase?: string;
  /** A page that the route table leads to, under this route's name. A web view sends it no headers. */
  listed?: boolean;
  envelope: boolean;
  /** Only for members: the call must carry their token. */
  member?: boolean;
  /** It records something. What its success says beside that is optional. */
  sends?: boolean;
  /** It reads and checks its query and body by itself. */
  raw?: boolean;
  handle: (call: Call & { raw: Raw }) => unknown;
}

interface Definition<Query extends Shape, Body extends Kind | Shape> {
  name: string;
  method?: Method;
  path: string;
  headers?: Record<string, string[]>;
  query?: Query;
  body?: Body;
  handle: (call: Call<ValueOf<Body>, Read<Query>>) => unknown;
}

// The server keeps all routes in one list, so their types are erased. That is safe, because the shapes are checked
// before `handle` runs.
const erase = (handle: unknown) => handle as Route['handle'];

/** A route at a fixed address. */
export function route<const Query extends Shape, const Body extends Kind | Shape>(
  given: Definition<Query, Body>,
): Route {
  return { method: 'GET', headers: {}, query: {}, envelope: false, ...given, handle: erase(given.handle) };
}

/** A route that doesn't speak JSON, such as an object storage. It must check its calls itself. */
export const rawRoute = (given: Pick<Route, 'name' | 'method' | 'path' | 'handle'>): Route => ({
  headers: {},
  query: {},
  envelope: false,
  raw: true,
  ...given,
});

/** A business call: reached through the operator's route table, with the headers that all of them carry. */
export function hub<const Query extends Shape, const Body extends Kind | Shape, const Members extends boolean = false>(
  given: Omit<Definition<Query, Body>, 'name' | 'path' | 'handle'> & {
    urlBase: string;
    path?: string;
    /** Only for members: the call must carry their token. */
    member?: Members;
    /** It records something. What its success says beside that is optional. */
    sends?: boolean;
    handle: (call: HubCall<ValueOf<Body>, Read<Query>, Members>) => unknown;
  },
): Route {
  const { urlBase, path = '', member, headers, ...rest } = given;
  const method = given.method ?? 'POST';
  return {
    query: {},
    ...rest,
    method,
    member,
    urlBase,
    name: urlBase + path,
    path: `/hub/${urlBase}${path}`,
    headers: {
      kxhash: [],
      bundle: [],
      instancia_aplicacao: ['1', '2'],
      ...(member && { Authorization: [] }),
      ...headers,
    },
    envelope: method !== 'GET' && isEnveloped(urlBase),
    handle: erase(given.handle),
  };
}

/** An answer that is more than a JSON body with status 200. */
export class Reply {
  readonly body: unknown;
  readonly status: number;
  readonly headers: Record<string, string>;

  constructor(
    body: unknown,
    { status = 200, headers = {} }: { status?: number; headers?: Record<string, string> } = {},
  ) {
    this.body = body;
    this.status = status;
    this.headers = headers;
  }
}

/** Thrown by a route to refuse a call with a sentence for the person who made it. */
export class Refusal extends Error {
  readonly status: number;
  readonly details: { data?: unknown; critical?: { code: string }[] };

  constructor(status: number, message: string, details: Refusal['details'] = {}) {
    super(message);
    this.status = status;
    this.details = details;
  }
}

/** Refuses the call as malformed unless the condition holds. */
export function demand(holds: unknown, message: string): asserts holds {
  if (!holds) throw new Refusal(400, message);
}

/** Refuses the call as malformed if a check has found a fault. */
export function insist(fault: string | false | undefined) {
  if (fault) throw new Refusal(400, fault);
}

/** The start of a `hub` route of the business endpoint that needs a login. */
export const forMembers = { urlBase: 'kxHub', member: true } as const;
