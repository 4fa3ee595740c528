import type { CallService } from './types';

/** Nothing to do: a browser doesn't silence the microphone of a hidden tab. */
export const callService: CallService = { hold: () => () => {} };
