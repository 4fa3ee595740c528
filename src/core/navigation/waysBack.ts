import { type NavigationAction, useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { useAwaited } from './awaited';
import { isClosedFromElsewhere } from './places';

/**
 * A reset with the field `stale` changes or restores a state that has existed: the browser's back button does that, and
 * so does `places.ts`. A logout or a notification builds a new state, without the field.
 */
const isWayBack = ({ type, payload = {} }: NavigationAction) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) || (type === 'RESET' && 'stale' in payload);

/**
 * Makes iOS ask before a swipe closes the screen or a stack around it. Otherwise the swipe removes them from the window
 * although `beforeRemove` keeps them in the navigation.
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
 * Closes the ways back until the answer: a member who left now would not learn the outcome of their sending.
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

/** For a result screen: gives the action of its button. Every other way back does the same. */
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
