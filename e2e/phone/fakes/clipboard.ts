/*
 * Accepts any text for the clipboard, reports success and keeps nothing.
 */
import type { Fake } from '../device.ts';

export const fake: Fake = () => ({ expo: { ExpoClipboard: { setStringAsync: async () => true } } });
