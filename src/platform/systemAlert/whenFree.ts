// biome-ignore lint/style/noRestrictedImports: by this path tests get the browser's version.
import { systemAlert } from '../../platform/systemAlert';
import type { SystemAlert } from './types';

type Gate = (show: () => void) => unknown;

let gate: Gate = (show) => show();

/** Sets the function that delays the alerts of `systemAlertWhenFree`, for example until a call has ended. */
export function letSystemAlertsWait(until: Gate) {
  gate = until;
}

/** For alerts that the member doesn't expect at that moment, such as about a failed upload. */
export const systemAlertWhenFree: SystemAlert = (...given) => void gate(() => systemAlert(...given));
