import { useEffect, useEffectEvent, useState } from 'react';
import { type AppStateName, appState as monitor } from '../../platform/appState';

export const EnumAppState = { foreground: 'active', background: 'background', inactive: 'inactive' } as const;

interface AppStateActions {
  onChange?: (state: AppStateName) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

/** Calls `onBackground` only once if the application first becomes inactive and then goes to the background. */
export function reportAppState(actions: AppStateActions, previous: AppStateName, next: AppStateName): void {
  const wasActive = previous === EnumAppState.foreground;
  if (next === EnumAppState.foreground && !wasActive) actions.onForeground?.();
  if (wasActive && (next === EnumAppState.inactive || next === EnumAppState.background)) actions.onBackground?.();
  actions.onChange?.(next);
}

/** Tells a screen when the application comes to the foreground and when it leaves it. */
export function useAppStateActions(actions: AppStateActions) {
  const [appState, setAppState] = useState(monitor.current);
  const report = useEffectEvent((previous: AppStateName, next: AppStateName) =>
    reportAppState(actions, previous, next),
  );

  useEffect(() => {
    let previous = monitor.current();
    return monitor.subscribe((next) => {
      report(previous, next);
      previous = next;
      setAppState(next);
    });
  }, []);

  return { appState };
}
