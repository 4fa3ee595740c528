import type { PageData } from './types';

/** Nothing to do: a browser doesn't let a page clear what other sites have stored. */
export const pageData: PageData = { clear: async () => {} };
