export type { Mode, OwnAnswer } from './modes.ts';
export type { Received, Services } from './server.ts';
export { startServices } from './server.ts';
