import { away } from '../browser/away';
import { life } from '../browser/life';
import type { AppStateMonitor, AppStateName } from './types';

export type { AppStateName } from './types';

const current = (): AppStateName =>
  life.isClosed || away.isAway || globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';

/** A hidden tab is an application in the background. */
export const appState: AppStateMonitor = {
  current,
  subscribe: (listener) => {
    const report = () => listener(current());
    globalThis.document?.addEventListener('visibilitychange', report);
    away.listeners.add(report);
    return () => {
      globalThis.document?.removeEventListener('visibilitychange', report);
      away.listeners.delete(report);
    };
  },
};
