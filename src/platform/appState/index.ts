import { AppState } from 'react-native';
import type { AppStateMonitor, AppStateName } from './types';

export type { AppStateName } from './types';

const names: readonly AppStateName[] = ['active', 'inactive', 'background', 'extension'];

export const appState: AppStateMonitor = {
  /** The system gives no state while the process is still starting. */
  current: () => names.find((name) => name === AppState.currentState) ?? 'unknown',
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
