import type { CallService } from './types';

/** A hidden tab is heard too. */
export const callService: CallService = { hold: () => () => {} };
