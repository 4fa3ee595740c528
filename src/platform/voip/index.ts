import type { Voip } from './types';

export type { VoipPush } from './types';

/** Android has no such pushes. */
export const voip: Voip = { subscribe: () => () => {}, register: () => {}, complete: () => {} };
