import { statusDoc } from '../status';
import type { Pause } from '../storage';
import { findDoc, store, updateDoc } from '../store';
import { unmeasured } from './progress';

/** Neither removed nor stopped meanwhile. */
export function isWanted(key: string) {
  const doc = findDoc(key);
  return doc !== undefined && doc.status !== statusDoc.error;
}

const passed = (milliseconds: number, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

/** The pauses of one file between a lost connection and the next attempt. They end at once when it is cut. */
export const pauseOf =
  (key: string, signal: AbortSignal): Pause =>
  async (milliseconds) => {
    store.dispatch(updateDoc({ key, ...unmeasured }));
    if (!signal.aborted) await passed(milliseconds, signal);
    return !signal.aborted && isWanted(key);
  };
