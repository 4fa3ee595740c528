// biome-ignore lint/style/noRestrictedImports: by this path tests get the browser's version.
import { systemAlert } from '../../platform/systemAlert';
import type { SystemAlert } from './types';

type Gate = (show: () => void) => unknown;

let gate: Gate = (show) => show();

/** Sets what the alerts of `systemAlertWhenFree` wait for, such as the end of a call. */
export function letSystemAlertsWait(until: Gate) {
  gate = until;
}

/** For an alert that comes unasked, such as for a failed upload. */
export const systemAlertWhenFree: SystemAlert = (...given) => void gate(() => systemAlert(...given));
