import { updateConfig } from '../core/config';
import { isCallOpen } from '../core/navigation/roots';
import { runOnce, tellWatchers } from '../core/navigation/service';
import { store } from '../core/store';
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
  stopLatest = () => {};
  // `open` may have to wait too, by `openOffered`.
  if (!isCallLive() && isWayClear()) open();
  else stopLatest = whenFreeOfCalls(open, isWayClear);
  return stopLatest;
}

/**
 * Opens what `openFromOutside` has let through, or a message of the inbox. If the operator doesn't offer it, it may be
 * new: then it waits until the newest configuration is there or has failed.
 */
export function openOffered(open: () => void, isWayClear: () => boolean, isOffered: () => boolean): () => void {
  if (isOffered()) {
    open();
    return () => {};
  }
  let isRenewed = false;
  const goOn = () => {
    isRenewed = true;
    tellWatchers();
  };
  // Its screen is drawn first.
  store.dispatch(updateConfig({ onEnd: () => setTimeout(goOn, 0) }));
  return openFromOutside(open, () => isRenewed && isWayClear());
}
