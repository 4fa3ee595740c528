import type { ImagePriority, Images } from './types';

const order: readonly ImagePriority[] = ['high', 'normal', 'low'];
const atOnce = 4;

/** Loads a few pictures at a time, the more important ones first. `load` puts one into the cache. */
export function createPreload(load: (address: string) => Promise<unknown>): Images['preload'] {
  const waiting: Record<ImagePriority, string[]> = { high: [], normal: [], low: [] };
  let running = 0;

  const next = () => {
    if (running === atOnce) return;
    const address = waiting[order.find((priority) => waiting[priority].length) ?? 'low'].shift();
    if (address === undefined) return;
    running++;
    load(address)
      .catch(() => undefined)
      .then(() => {
        running--;
        next();
      });
    next();
  };

  return (addresses, priority = 'normal') => {
    waiting[priority].push(...addresses);
    next();
  };
}
