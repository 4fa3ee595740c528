import { isAlertWaiting } from '../core/alert/waiting';
import { isOutcomeAwaited } from '../core/navigation/awaited';
import { isSomethingUnsent } from '../core/navigation/unsent';
import { persistor } from '../core/store';
import { exit } from '../platform/exit';
import { isCallLive } from './liveCalls';
import { untilStored } from './storedMeeting';

/** What was just cleared would be back at the next start if the process ended before it is written. */
const untilWritten = () => Promise.all([persistor.flush(), untilStored()]);

/**
 * With the process would also end another call that goes on, what the member is filling in, the news of what they have
 * just sent, and whatever else waits for this call's end to be told.
 */
export const mayExit = () => !isCallLive() && !isSomethingUnsent() && !isOutcomeAwaited() && !isAlertWaiting();

export const ExitApp = {
  exitApp: () => untilWritten().then(exit.exitApp),
  forceCloseApp: () => untilWritten().then(exit.forceCloseApp),
};
