import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAPSNavigation } from './routes';

/** The browser's back button restores a whole earlier state; a logout or a notification builds a new one. */
export const isWayBack = ({ type, payload = {} }: NavigationAction) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) ||
  (type === 'RESET' && 'stale' in payload && payload.stale === false);

/** For a result screen: gives its button's action, which every other way back then takes too. */
export function useResultExit(exit: () => void) {
  const navigation = useAPSNavigation();
  const leaving = useRef(false);

  const leave = () => {
    if (leaving.current) return;
    leaving.current = true;
    exit();
    leaving.current = false;
  };
  const leaveInstead = useEffectEvent(leave);

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    return navigation.addListener('beforeRemove', (event) => {
      if (leaving.current || !isWayBack(event.data.action)) return;
      event.preventDefault();
      leaveInstead();
    });
  }, [navigation]);

  return leave;
}
