import { getCrashlytics, log, recordError } from '@react-native-firebase/crashlytics';
import type { CrashReporter } from './types';

export const crash: CrashReporter = {
  recordError: (error) => recordError(getCrashlytics(), error),
  log: (line) => log(getCrashlytics(), line),
};
