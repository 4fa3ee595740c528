/*
 * Starts all services on one local port and returns the handle by which tests steer and inspect
 * them. `startServices` creates the stores, lets each feature build its part from them, and has
 * `assemble` merge the routes, configurations and sections. Each request then goes through
 * `serve`: it is matched to a route, answered or made to fail as `Behaviour` says, reworded by the
 * manners, recorded and sent. Calls to the control page leave that path early. The stores belong
 * to one start, while `reset` undoes only modes and sections, not what the stores or lists hold.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { setTimeout } from 'node:timers/promises';
import { URL } from 'node:url';
import { findMember } from '../data/members.ts';
import { operators as bareOperators } from '../data/operators.ts';
import { appointmentStore } from '../features/appointments/store.ts';
import { Signatures } from '../features/documents/signature.ts';
import { makers } from '../features/index.ts';
import { Devices } from '../features/notifications/devices.ts';
import { Requests } from '../features/requests/store.ts';
import { setupRoutes } from '../features/setup/index.ts';
import { meetingStore } from '../features/telecare/meetings.ts';
import { urgentStore } from '../features/telecare/queue.ts';
import { Accounts } from './accounts.ts';
import { withAddresses } from './addresses.ts';
import { Behaviour } from './behaviour.ts';
import { configure } from './configuration.ts';
import { controlRoutes } from './control.ts';
import { answerTo, findRoute, refuse } from './dispatch.ts';
import type { Feature } from './feature.ts';
import { listenOnLoopback } from './loopback.ts';
import { mannersOfAnswering } from './manners.ts';
import { Refusal } from './route.ts';
import { Sections } from './sections.ts';
import { Sessions } from './sessions.ts';
import type { Message, Received, Services } from './types.ts';
import { allowBrowser, rawOf, readJson, send } from './wire.ts';

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** A feature that a test adds to the usual ones. Its configuration overrides theirs. */
  extra?: Feature;
  /** Called after each answer. */
  onCall?: (call: Received) => void;
  /** Called for each text message and e-mail, because nothing else delivers them. */
  onMessage?: (message: Message) => void;
}

const callsKept = 500;

export async function startServices({ port = 0, extra = {}, onCall, onMessage }: Options = {}): Promise<Services> {
  // The control page holds this same array, so it must be changed in place and never replaced.
  const calls: Received[] = [];
  const sessions = new Sessions();
  const messages: Message[] = [];
  const deliver = (message: Message) => {
    messages.push(message);
    onMessage?.(message);
  };
  const shared = {
    sessions,
    accounts: new Accounts(),
    requests: new Requests(),
    appointments: appointmentStore(),
    urgentCare: urgentStore(),
    meetings: meetingStore(),
    devices: new Devices(),
    answers: [],
    signatures: new Signatures(),
    send: deliver,
  };
  // All features get the same `shared` object, so what one of them stores the others can see.
  // `extra` comes last, which puts its configuration after theirs.
  const features = [...makers.map((make) => make(shared)), extra];
  const manners = mannersOfAnswering();
  const { routes, operators, sections } = assemble([{ control: [manners.control] }, ...features]);
  // Routes may share a name. They are then set together, and `received` lists their calls
  // together.
  const behaviour = new Behaviour([...new Set(routes.map(({ name }) => name))]);
  const reset = () => {
    behaviour.reset();
    sections.reset();
  };
  const control = controlRoutes({ behaviour, sections, calls, reset });

  async function serve(request: IncomingMessage, response: ServerResponse) {
    // The host is the one that the caller used, so `url.origin` is an address that works for that
    // caller.
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    allowBrowser(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();

    const call = receive(request, url);
    const setting = { url: url.origin, sessions, operators, raw: rawOf(request) };
    const found = findRoute(routes, call.method, call.path);
    // A raw route reads its body by itself, perhaps slowly, so nothing is read ahead for it.
    if (!found.route?.raw) call.body = readJson(await setting.raw.read());
    // The control page works whatever the routes are set to, and its own calls aren't kept.
    const controlling = findRoute(control, call.method, call.path);
    if (controlling.route) return send(response, await answerTo(call, controlling, setting).catch(refuse));

    call.route = found.route?.name ?? '';
    // Taken only after the control page has been ruled out, so that its calls don't use up a mode
    // set for a number of times.
    const { cut, delay, reply, headers, rewrite } = behaviour.take(call.route);
    // With `before` the route never runs. With `after` it runs and what it records stays, but the
    // answer is dropped below. An answer set by a test skips the manners, so it arrives as the
    // test wrote it.
    const answer =
      cut === 'before'
        ? undefined
        : await answerTo(call, found, { ...setting, reply }).then(
            (usual) => (reply ? usual : manners.answer(found.route, usual)),
            (error) => {
              call.refusal = error instanceof Refusal ? error.message : `falhou ${placeOf(error)}`;
              return refuse(error);
            },
          );
    // 0 means that the caller got no answer, because the connection was cut or the caller hung up.
    call.status = answer && !cut && !request.readableAborted ? answer.status : 0;
    // Recorded before the delay and the sending, so a test that has its answer in hand finds the
    // call in `received`, and a slow call shows up while it is still waiting.
    calls.push(call);
    // The 501st call pushes out the oldest.
    if (calls.length > callsKept) calls.shift();
    onCall?.(call);
    // A number is a time in milliseconds; a promise holds the answer back until the test resolves
    // it.
    await (typeof delay === 'number' ? setTimeout(delay) : delay);
    if (!answer || cut) return response.destroy();
    // Reads the rest of the call first, because a caller who is still sending would miss the answer.
    await setting.raw.read();
    // `rewrite` gets the body as the manners left it, and changes only what is sent.
    send(response, rewrite ? { ...answer, body: rewrite(answer.body) } : answer, headers);
  }

  const server = createServer((request, response) => {
    // A caller who hangs up in the middle ends only this call.
    serve(request, response).catch(() => response.destroy());
  });
  // Idle connections are closed only by the caller. If the server closed them, it could cut off a call that is just
  // being sent.
  server.keepAliveTimeout = 0;
  // Features attach before the server listens, so they are in place for the first connection.
  const detachers = features.flatMap(({ attach }) => attach?.(server) ?? []);

  const listening = await listenOnLoopback(server, port);
  const url = `http://localhost:${listening.port}`;
  return {
    url,
    port: listening.port,
    operators,
    set: (route, mode, times) => behaviour.set(route, mode, times),
    reset,
    press: (section, button, values) => sections.press(section, button, values),
    shown: (section) => withAddresses(sections.shown(section), url),
    // Either way the result is a new list, so calls that arrive later don't slip into one that a
    // test already holds.
    received: (route) => {
      if (route === undefined) return [...calls];
      behaviour.demand(route);
      return calls.filter((call) => call.route === route);
    },
    signIn: (login) => withAddresses(sessions.open(findMember(login)), url),
    messages: () => [...messages],
    close: async () => {
      await Promise.all([...detachers.map((detach) => detach()), listening.close()]);
    },
  };
}

/**
 * Keeps the order of the features throughout. `setupRoutes` is given the features' routes and its
 * own come before them, and each operator is configured with the configurations of all features.
 */
function assemble(features: Feature[]) {
  const routes = features.flatMap((feature) => feature.routes ?? []);
  const configurations = features.flatMap(({ configuration }) => configuration ?? []);
  return {
    routes: [...setupRoutes(routes), ...routes],
    operators: bareOperators.map((operator) => configure(operator, configurations)),
    sections: new Sections(features.flatMap(({ control }) => control ?? [])),
  };
}

/** Where a route broke. The message of an error may hold what somebody typed, so it isn't kept. */
const placeOf = (error: unknown) =>
  (error instanceof Error ? error.stack?.match(/\n\s+(at .+)/)?.[1] : undefined) ?? '';

/**
 * `serve` fills in route, body and status as it learns them. If a query names a field twice, the
 * last value counts: `a=1&a=2` gives `{ a: '2' }`.
 */
const receive = (request: IncomingMessage, url: URL): Received => ({
  time: new Date(),
  route: '',
  method: request.method ?? '',
  path: url.pathname,
  query: Object.fromEntries(url.searchParams),
  headers: request.headers as Received['headers'],
  body: undefined,
  status: 0,
});
