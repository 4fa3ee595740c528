import { isAlertWaiting } from '../core/alert/waiting';
import { isOutcomeAwaited } from '../core/navigation/awaited';
import { isSomethingUnsent } from '../core/navigation/unsent';
import { persistor } from '../core/store';
import { exit } from '../platform/exit';
import { isCallLive } from './liveCalls';
import { untilStored } from './storedMeeting';

/** Resolves once everything is stored. Otherwise what was just cleared would be back at the next start. */
const untilWritten = () => Promise.all([persistor.flush(), untilStored()]);

/**
 * Whether the process can end without a loss: no other call goes on, the member isn't filling anything in, and no alert
 * or outcome of a sending still has to be shown.
 */
export const mayExit = () => !isCallLive() && !isSomethingUnsent() && !isOutcomeAwaited() && !isAlertWaiting();

export const ExitApp = {
  exitApp: () => untilWritten().then(exit.exitApp),
  forceCloseApp: () => untilWritten().then(exit.forceCloseApp),
};
