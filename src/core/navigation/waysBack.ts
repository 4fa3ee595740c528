import { type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** The browser's back button restores a whole earlier state; a logout or a notification builds a new one. */
const isWayBack = ({ type, payload = {} }: NavigationAction) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) ||
  (type === 'RESET' && 'stale' in payload && payload.stale === false);

/**
 * Closes the ways back until the answer: whoever left now would not learn what became of their sending.
 * `isSending` is for a sending that can begin or end before the screen is drawn again.
 */
export function useStayWhile(sending: boolean, isSending = () => sending) {
  const navigation = useNavigation();
  const mustStay = useEffectEvent(isSending);

  useEffect(() => navigation.setOptions({ gestureEnabled: !sending }), [navigation, sending]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (mustStay() && isWayBack(event.data.action)) event.preventDefault();
      }),
    [navigation],
  );
}

/** A flow that starts anew closes the older one. */
const isClosedFromElsewhere = ({ type, source }: NavigationAction) => type === 'RESET' && source !== undefined;

/** For a result screen: gives its button's action, which every other way back then takes too. */
export function useResultExit(exit: () => void) {
  const navigation = useNavigation();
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
      const { action } = event.data;
      if (leaving.current || !isWayBack(action) || isClosedFromElsewhere(action)) return;
      event.preventDefault();
      leaveInstead();
    });
  }, [navigation]);

  return leave;
}
