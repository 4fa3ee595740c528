import type { CrashReporter } from './types';

export const crash: CrashReporter = {
  // A browser writes uncaught errors to its console by itself.
  start: () => {},
  recordError: (error) => console.error(error),
  log: (line) => console.info(line),
};
