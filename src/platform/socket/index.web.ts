export { openSocket } from './open';
export type { Socket } from './types';
