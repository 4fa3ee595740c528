/*
 * Builds the routes behind the control page: the page itself, a JSON view of the current state,
 * and the actions that change it. The handlers keep nothing of their own and work on the objects
 * passed in, so a change made elsewhere shows in the next state request.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import folder from '../folder.cjs';
import type { Behaviour } from './behaviour.ts';
import { isModeName, modes } from './modes.ts';
import { Refusal, Reply, type Route, route } from './route.ts';
import type { Sections } from './sections.ts';
import type { Received } from './types.ts';

/**
 * The state lists this many of the latest calls, newest first. It reverses a slice, so the log
 * itself keeps its order.
 */
const shown = 40;

interface Controlled {
  behaviour: Behaviour;
  sections: Sections;
  calls: Received[];
  reset: () => void;
}

/** The page on which a person makes routes fail and sees what arrives. */
export const controlRoutes = ({ behaviour, sections, calls, reset }: Controlled): Route[] => [
  route({
    name: 'page',
    path: '/',
    // The file is read on each request, so an edited page shows without a restart. Its body is a
    // Buffer, to which send adds no content type.
    handle: async () =>
      new Reply(await readFile(join(folder, 'server', 'control.html')), {
        headers: { 'Content-Type': 'text/html; charset=utf-8' },
      }),
  }),
  route({
    name: 'state',
    path: '/control',
    handle: () => ({
      modes,
      sections: sections.describe(),
      routes: behaviour.names.map((name) => {
        const mode = behaviour.modeOf(name);
        // A mode may also be an object instead of a name, and the page gets "own" for it.
        return { name, mode: typeof mode === 'string' ? mode : 'own' };
      }),
      // Queries, headers and bodies stay out: they carry passwords and people's data.
      calls: calls
        .slice(-shown)
        .reverse()
        .map(({ time, route: name, method, path, status, refusal }) => ({ time, name, method, path, status, refusal })),
    }),
  }),
  route({
    name: 'set',
    method: 'POST',
    path: '/control',
    body: { route: 'text', mode: 'text' },
    // Checking here turns an unknown name into a 400; the plain error that set throws would become
    // a 500. No count is passed, so the mode stays until it is changed or reset.
    handle: ({ payload }) => {
      if (!isModeName(payload.mode) || !behaviour.names.includes(payload.route))
        throw new Refusal(400, 'Este serviço ou este modo não existe.');
      behaviour.set(payload.route, payload.mode);
      return {};
    },
  }),
  route({
    name: 'press',
    method: 'POST',
    path: '/control/press',
    body: { section: 'text', button: 'text', values: 'record' },
    handle: async ({ payload: { section, button, values } }) => ({
      message: await sections.press(section, button, values),
    }),
  }),
  route({ name: 'reset', method: 'POST', path: '/control/reset', handle: reset }),
];
