/** The crash reporter. Its functions return at once. */
export interface CrashReporter {
  /** From now on uncaught errors are reported too. */
  start(): void;
  recordError(error: Error): void;
  /** Adds a line to the next report. */
  log(line: string): void;
}
