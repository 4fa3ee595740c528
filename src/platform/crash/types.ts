/** The crash reporter. All return at once. */
export interface CrashReporter {
  /** From now on errors that nobody catches are reported too. */
  start(): void;
  recordError(error: Error): void;
  /** A line that accompanies the next report. */
  log(line: string): void;
}
