export type { Mode, OwnAnswer } from './modes.ts';
export { startServices } from './server.ts';
export type { Received, Services } from './types.ts';
