import { type NavigationAction, useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { isTooSoon } from '../../platform/touch/settled';
import { useAwaited } from './awaited';
import { isClosedFromElsewhere } from './places';

/**
 * Besides the usual actions, a reset with the field `stale` is a way back: a browser's back button causes one, and so
 * does `places.ts`. The resets of a logout or a notification lack this field.
 */
const isWayBack = ({ type, payload = {} }: NavigationAction) =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) || (type === 'RESET' && 'stale' in payload);

/**
 * Makes iOS ask before a swipe closes the screen or a stack around it. Otherwise the swipe removes the screen from the
 * window, although `beforeRemove` keeps it in the navigation's state.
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
 * Prevents the member from leaving the screen until the answer comes, so that they see the outcome of their sending.
 * Give `isSending` if the sending can begin or end before the screen is drawn again.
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

/**
 * Whether the phone itself goes back: by Android's key or gesture, an iPhone's swipe or a browser's button. If a control
 * of the screen goes back, the action names its source.
 */
const isPhonesBack = (action: NavigationAction) =>
  isWayBack(action) &&
  !isClosedFromElsewhere(action) &&
  action.type !== 'POP_TO_TOP' &&
  !(action.type === 'GO_BACK' && action.source);

/**
 * Lets the phone's way back do something within the screen instead of closing it. While the screen is sending, it does
 * nothing: `useStayWhile` hears of it first, so the component with this hook must be drawn later than the screen.
 */
export function usePhonesBack(onBack: () => void) {
  const navigation = useNavigation();
  const goBack = useEffectEvent(onBack);
  useAskBeforeSwipe(true);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.defaultPrevented || !navigation.isFocused() || !isPhonesBack(event.data.action)) return;
        event.preventDefault();
        goBack();
      }),
    [navigation],
  );
}

/**
 * For the control that leaves a screen, by `leave` or else by going back. A member to whom nothing seems to happen taps it
 * again; that must not leave the screen below as well, perhaps with all that they typed there.
 */
export function useWayBack(leave?: () => void) {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && !isTooSoon()) (leave ?? navigation.goBack)();
  };
}

/** For a result screen. Gives the action for its button; all other ways back do the same. */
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
