/** The crash reporter. Both return at once. */
export interface CrashReporter {
  recordError(error: Error): void;
  /** A line that accompanies the next report. */
  log(line: string): void;
}
