import { dragRows } from '../browser/dragRows';
import { launchesCall, life, restart } from '../browser/life';
import { playedCallWay } from '../browser/playedCallWay';
import { drawClosedApplication } from '../browser/trayView';
import { listenToVoip } from '../browser/voipChannel';

const isHeadless = Boolean(life.isClosed && !life.voipPush) || launchesCall(life.launch);

/**
 * If an error occurs while a script runs, even a caught one, browsers parse the whole script again. The libraries cause
 * some errors as they start, so the application starts just after the script.
 */
export function start(application: () => void): void {
  queueMicrotask(application);
  dragRows();
  if (life.isClosed) drawClosedApplication();
  if (isHeadless && playedCallWay() === 'ios') listenToVoip((voipPush) => restart({ isClosed: true, voipPush }));
}

/**
 * Whether the main root draws nothing: while the simulated phone shows the application as closed, and if a call has
 * started it, since then only the call's root is drawn.
 */
export const startsHeadless = (): boolean => isHeadless;
