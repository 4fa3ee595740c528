import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** False inside a root that another root covers, such as that of a call. */
export const HostInFront = createContext(true);

/** Whether the screen around a component is in front. Without a screen, or with `overAll`: whether the root is. */
export function useIsInFront(overAll = false) {
  const around = use(NavigationContext);
  const screen = overAll ? undefined : around;
  const isRootInFront = use(HostInFront);
  const subscribe = useCallback(
    (tell: () => void) => {
      const ends = [screen?.addListener('focus', tell), screen?.addListener('blur', tell)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [screen],
  );
  const isFocused = useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
  return isRootInFront && isFocused;
}
