// biome-ignore lint/style/noRestrictedImports: by this path tests get the browser's version.
import { systemAlert } from '../../platform/systemAlert';
import type { SystemAlert } from './types';

type Gate = (show: () => void) => unknown;

let gate: Gate = (show) => show();

/** Sets what an alert waits for before it shows by itself, such as the end of a call. */
export function letSystemAlertsWait(until: Gate) {
  gate = until;
}

/** Tells of something that ended late, such as a failed upload. */
export const systemAlertWhenFree: SystemAlert = (...given) => void gate(() => systemAlert(...given));
