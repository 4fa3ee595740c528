import { crash } from '../platform/crash';

/** Hands an unexpected error to the crash reporter. Never interrupts its caller. */
export function reportCrash(error: unknown): void {
  try {
    crash.recordError(error instanceof Error ? error : new Error(String(error)));
  } catch {
    // There is nobody left to tell.
  }
}

/** Adds a diagnostic line to the crash reports. Nothing secret and no personal data may be in it. */
export function logInfo(text: string): void {
  try {
    crash.log(text);
  } catch {
    // There is nobody left to tell.
  }
}
