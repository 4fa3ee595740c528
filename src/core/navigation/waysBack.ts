import { type NavigationAction, useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { useAwaited } from './awaited';
import { isClosedFromElsewhere } from './places';

/**
 * The browser's back button restores a whole earlier state, and whoever closes a screen from elsewhere changes the
 * present one; a logout or a notification builds a new one.
 */
const isWayBack = ({ type, payload = {} }: NavigationAction) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) || (type === 'RESET' && 'stale' in payload);

/**
 * Has iOS ask before a swipe closes the screen or a stack around it. Otherwise it closes them first, and they are gone from
 * the window although `beforeRemove` keeps them.
 */
function useAskBeforeSwipe(asks: boolean) {
  const id = useId();
  const { key } = useRoute();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();

  useEffect(() => {
    const set = (isOn: boolean) => {
      setPreventRemove(id, key, isOn);
      notifyPreventRemove();
    };
    if (!asks) return;
    set(true);
    return () => set(false);
  }, [asks, id, key, setPreventRemove, notifyPreventRemove]);
}

/**
 * Closes the ways back until the answer: whoever left now would not learn what became of their sending.
 * `isSending` is for a sending that can begin or end before the screen is drawn again.
 */
export function useStayWhile(sending: boolean, isSending = () => sending) {
  const navigation = useNavigation();
  const mustStay = useEffectEvent(isSending);
  useAskBeforeSwipe(sending);
  useAwaited(sending);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (mustStay() && isWayBack(event.data.action)) event.preventDefault();
      }),
    [navigation],
  );
}

/** For a result screen: gives its button's action, which every other way back then takes too. */
export function useResultExit(exit: () => void) {
  const navigation = useNavigation();
  const leaving = useRef(false);
  useAskBeforeSwipe(true);

  const leave = () => {
    if (leaving.current) return;
    leaving.current = true;
    exit();
    leaving.current = false;
  };
  const leaveInstead = useEffectEvent(leave);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (leaving.current || !isWayBack(action) || isClosedFromElsewhere(action)) return;
        event.preventDefault();
        leaveInstead();
      }),
    [navigation],
  );

  return leave;
}
