import { crash } from '../platform/crash';

/** The crash reporter never interrupts its caller. */
function quietly(tell: () => void): void {
  try {
    tell();
  } catch {
    // A failure of the crash reporter can't be reported anywhere.
  }
}

/** From now on uncaught errors are reported. */
export const startCrashReporting = () => quietly(crash.start);

/** Hands an unexpected error to the crash reporter. */
export const reportCrash = (error: unknown) =>
  quietly(() => crash.recordError(error instanceof Error ? error : new Error(String(error))));

/** Adds a diagnostic line to the crash reports. Nothing secret and no personal data may be in it. */
export const logInfo = (text: string) => quietly(() => crash.log(text));
