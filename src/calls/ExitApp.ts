import { isAlertWaiting } from '../core/alert/waiting';
import { isOutcomeAwaited } from '../core/navigation/awaited';
import { isSomethingUnsent } from '../core/navigation/unsent';
import { persistor } from '../core/store';
import { exit } from '../platform/exit';
import { isCallLive } from './liveCalls';
import { isOpeningAwaited } from './openings';
import { isRoomOpen } from './rooms';
import { untilStored } from './storedMeeting';

/** Resolves once everything is stored. Otherwise what was just cleared would be back at the next start. */
const untilWritten = () => Promise.all([persistor.flush(), untilStored()]);

/**
 * Whether the process can end without a loss: no other call goes on, the member neither waits for a professional nor
 * fills anything in, and nothing still has to open or to be shown, such as a pressed notification or the outcome of a
 * sending.
 */
export const mayExit = () =>
  !isCallLive() &&
  !isRoomOpen() &&
  !isSomethingUnsent() &&
  !isOutcomeAwaited() &&
  !isAlertWaiting() &&
  !isOpeningAwaited();

export const ExitApp = {
  exitApp: () => untilWritten().then(exit.exitApp),
  forceCloseApp: () => untilWritten().then(exit.forceCloseApp),
};
