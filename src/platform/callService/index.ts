import type { CallService } from './types';

/** Nothing to do on iOS: the application declares in its settings that calls go on in the background. */
export const callService: CallService = { hold: () => () => {} };
