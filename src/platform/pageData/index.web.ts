import type { PageData } from './types';

/** A browser lets nobody clear what other sites store. */
export const pageData: PageData = { clear: async () => {} };
