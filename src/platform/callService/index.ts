import type { CallService } from './types';

/** iOS lets a call be heard from the background by the application's own declaration. */
export const callService: CallService = { hold: () => () => {} };
