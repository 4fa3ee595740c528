export { loginHints, magicLink } from './hints.ts';
export type { Mode } from './modes.ts';
export { startServices } from './server.ts';
export type { Message, Received, Services } from './types.ts';
