import { life } from '../browser/life';
import { drawClosedApplication } from '../browser/trayView';

/**
 * A browser that meets an error while it runs a script, even one that is caught, reads the whole script a second time.
 * The libraries raise some as they start, so they start right after the script.
 */
export function start(application: () => void): void {
  queueMicrotask(application);
  if (life.isClosed) drawClosedApplication();
}

/** A closed application still hears messages and the tray. */
export const startsHeadless = (): boolean => Boolean(life.isClosed);
