import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useReducer } from 'react';
import { appState } from '../../platform/appState';
import { newDateTime } from '../helpers/dates';

type Listener = (msAway: number) => void;

const isAway = () => appState.current() !== 'active';

const listeners = new Set<Listener>();
let leftAt = isAway() ? newDateTime() : undefined;

let returns = 0;

/**
 * The phones' engine keeps the time zone until it is asked for an hour that it has not worked out before. It has room for
 * fewer than these 36, and takes the new zone over at the next question.
 */
function renewTimeZone() {
  new Date(2e12 + (returns++ % 36) * 40 * 864e5).getHours();
  new Date().getHours();
}

appState.subscribe(() => {
  if (isAway()) {
    leftAt ??= newDateTime();
    return;
  }
  if (leftAt === undefined) return;
  const msAway = newDateTime() - leftAt;
  leftAt = undefined;
  renewTimeZone();
  // If the clock was set back meanwhile, nobody knows how long it was.
  for (const listener of [...listeners]) listener(msAway < 0 ? Number.POSITIVE_INFINITY : msAway);
});

/**
 * Calls `listener` each time the member returns to the application, if only by unlocking the phone. The returned
 * function ends this.
 */
export function watchReturns(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Calls `listener` each time the member returns to the component's screen or to the application. */
export function useOnReturn(listener: () => void) {
  const screen = use(NavigationContext);
  const onReturn = useEffectEvent(listener);
  useEffect(() => {
    const own = () => onReturn();
    const stops = [watchReturns(own), screen?.addListener('focus', own)];
    return () => stops.forEach((stop) => void stop?.());
  }, [screen]);
}

/** Draws the component again at each return. For what depends on the hour. */
export function useRedrawOnReturn() {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useOnReturn(redraw);
}
