import type { Splash } from './types';

/** Nothing to do: the browser version starts without such a picture. */
export const splash: Splash = { keep: () => {}, hide: () => {} };
