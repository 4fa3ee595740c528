export { loginHints, magicLink } from './hints.ts';
export type { Message } from './messages.ts';
export type { Mode, OwnAnswer } from './modes.ts';
export { startServices } from './server.ts';
export type { Received, Services } from './types.ts';
