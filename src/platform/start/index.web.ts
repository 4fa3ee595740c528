import { launchesCall, life, restart } from '../browser/life';
import { playedCallWay } from '../browser/playedCallWay';
import { drawClosedApplication } from '../browser/trayView';
import { listenToVoip } from '../browser/voipChannel';

const isHeadless = Boolean(life.isClosed && !life.voipPush) || launchesCall(life.launch);

/**
 * A browser that meets an error while it runs a script, even one that is caught, reads the whole script a second time.
 * The libraries raise some as they start, so they start right after the script.
 */
export function start(application: () => void): void {
  queueMicrotask(application);
  if (life.isClosed) drawClosedApplication();
  if (isHeadless && playedCallWay() === 'ios') listenToVoip((voipPush) => restart({ isClosed: true, voipPush }));
}

/** A closed application only listens. One that a call has started draws the call's root alone. */
export const startsHeadless = (): boolean => isHeadless;
