import type { Splash } from './types';

/** A page has no picture that covers its start: it shows what there is. */
export const splash: Splash = { keep: () => {}, hide: () => {} };
