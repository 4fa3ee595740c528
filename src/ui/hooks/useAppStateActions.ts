import { useEffect, useEffectEvent, useState } from 'react';
import { type AppStateName, appState as monitor } from '../../platform/appState';

export const EnumAppState = { foreground: 'active', background: 'background', inactive: 'inactive' } as const;

interface AppStateActions {
  onChange?: (state: AppStateName) => void;
  onForeground?: () => void;
  onBackground?: () => void;
}

/** Tells a screen when the application comes to the foreground and when it leaves it. */
export function useAppStateActions({ onChange, onForeground, onBackground }: AppStateActions) {
  const [appState, setAppState] = useState(monitor.current);

  const report = useEffectEvent((previous: AppStateName, next: AppStateName) => {
    const wasActive = previous === EnumAppState.foreground;
    if (next === EnumAppState.foreground && !wasActive) onForeground?.();
    if (wasActive && (next === EnumAppState.inactive || next === EnumAppState.background)) onBackground?.();
    onChange?.(next);
  });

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
