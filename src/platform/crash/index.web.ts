import type { CrashReporter } from './types';

export const crash: CrashReporter = {
  recordError: (error) => console.error(error),
  log: (line) => console.info(line),
};
