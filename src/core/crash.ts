import { crash } from '../platform/crash';

/** Calls the crash reporter so that its errors don't reach the caller. */
function quietly(tell: () => void): void {
  try {
    tell();
  } catch {
    // A failure of the crash reporter itself can't be reported.
  }
}

/** From now on uncaught errors are reported. */
export const startCrashReporting = () => quietly(crash.start);

/** Hands an unexpected error to the crash reporter. */
export const reportCrash = (error: unknown) =>
  quietly(() => crash.recordError(error instanceof Error ? error : new Error(String(error))));

/** Adds a diagnostic line to the crash reports. Nothing secret and no personal data may be in it. */
export const logInfo = (text: string) => quietly(() => crash.log(text));
