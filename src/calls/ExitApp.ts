import { persistor } from '../core/store';
import { exit } from '../platform/exit';
import { untilStored } from './storedMeeting';

/** What was just cleared would be back at the next start if the process ended before it is written. */
const untilWritten = () => Promise.all([persistor.flush(), untilStored()]);

export const ExitApp = {
  exitApp: () => untilWritten().then(exit.exitApp),
  forceCloseApp: () => untilWritten().then(exit.forceCloseApp),
};
