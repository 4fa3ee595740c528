export { loginHints, magicLink } from './hints.ts';
export type { Mode } from './server/modes.ts';
export { startServices } from './server/server.ts';
export type { Received, Services } from './server/types.ts';
