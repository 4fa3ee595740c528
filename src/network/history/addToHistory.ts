import type { Talvez } from '../../core/types';

/** Puts an entry first. At most one is dropped, so a lowered limit doesn't shorten the list; no limit keeps all. */
export function addToHistory<Entry>(history: Entry[], entry: Entry, limit: Talvez<number>): Entry[] {
  const longer = [entry, ...history];
  return longer.length > (limit ?? Number.POSITIVE_INFINITY) ? longer.slice(0, -1) : longer;
}
