import { isCallOpen } from '../core/navigation/roots';
import { runOnce } from '../core/navigation/service';
import { isCallLive } from './liveCalls';

const isFree = () => !isCallOpen() && !isCallLive();

const waiting = new Set<object>();

/** Whether something still has to open, such as what the member has pressed. */
export const isOpeningAwaited = () => waiting.size > 0;

/**
 * Opens something once, as soon as the member has left the screens of a call, in both roots, and `isWayClear`. The
 * returned function cancels this.
 */
export function whenFreeOfCalls(open: () => void, isWayClear = () => true): () => void {
  const own = {};
  waiting.add(own);
  const stop = runOnce(
    () => {
      waiting.delete(own);
      open();
    },
    () => isFree() && isWayClear(),
  );
  return () => {
    waiting.delete(own);
    stop();
  };
}

let stopLatest = () => {};

/**
 * Opens what the member has pressed outside the application: a notification or a link. It may close a waiting room, but
 * it would also end a call that goes on. So whatever can't open at once waits until the screens of a call have closed.
 * Only the latest waits. The returned function cancels this.
 */
export function openFromOutside(open: () => void, isWayClear: () => boolean): () => void {
  stopLatest();
  if (!isCallLive() && isWayClear()) {
    open();
    return () => {};
  }
  stopLatest = whenFreeOfCalls(open, isWayClear);
  return stopLatest;
}
