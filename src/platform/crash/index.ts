import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';
import type { CrashReporter } from './types';

export const crash: CrashReporter = {
  // The library installs its handlers when it is first asked for.
  start: () => void getCrashlytics(),
  recordError: (error) => recordError(getCrashlytics(), error),
  log: (line) => log(getCrashlytics(), line),
};
