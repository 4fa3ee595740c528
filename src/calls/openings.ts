import { isCallOpen } from '../core/navigation/roots';
import { runOnce } from '../core/navigation/service';
import { isCallLive } from './liveCalls';

const isFree = () => !isCallOpen() && !isCallLive();

/** Runs once, as soon as the member has left the screens of a call, in both roots. The returned function cancels this. */
export const whenFreeOfCalls = (run: () => void) => runOnce(run, isFree);

let waiting: (() => void) | undefined;

/** Whether something that the member has pressed still has to open. */
export const isOpeningAwaited = () => waiting !== undefined;

/**
 * Opens what the member has pressed outside the application: a notification or a link. It may close a waiting room, but
 * it would also end a call that goes on. So whatever can't open at once waits until the screens of a call have closed.
 * Only the latest waits. The returned function cancels this.
 */
export function openFromOutside(open: () => void, isWayClear: () => boolean): () => void {
  waiting?.();
  if (!isCallLive() && isWayClear()) {
    open();
    return () => {};
  }
  const stop = runOnce(
    () => {
      waiting = undefined;
      open();
    },
    () => isFree() && isWayClear(),
  );
  const forget = () => {
    stop();
    if (waiting === forget) waiting = undefined;
  };
  waiting = forget;
  return forget;
}
