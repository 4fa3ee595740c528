import type { NavigationState } from '@react-navigation/native';
import { isCallOpen } from '../core/navigation/roots';
import { getRootState, watchNavigation } from '../core/navigation/service';

/** Some pages exist only in the profile's tab, which is drawn a moment after the first tab. */
function isProfileDrawn({ routes }: NavigationState): boolean {
  const tabs = routes.find(({ name }) => name === 'TabInicial')?.state?.routes;
  return Boolean(tabs?.every(({ name, state }) => name !== 'MeuPerfil' || state));
}

/** Nothing opens while the application starts, over the lock, or before the invitations have had their answer. */
function isWayClear(): boolean {
  const state = getRootState();
  if (!state) return false;
  const { routeNames, routes, index } = state;
  // A visitor's lock only offers a login, and stays in the stack when they walk past it.
  if (routeNames.includes('TabInicialVisitante')) return routes[index]?.name !== 'BiometricValidation';
  return !routeNames.includes('BiometricValidation') && isProfileDrawn(state);
}

let waiting: (() => void) | undefined;
let stopWatching: (() => void) | undefined;

/** What waited was meant for whoever was there before a login or a logout. */
export function forgetWaitingPress() {
  waiting = undefined;
  stopWatching?.();
}

function followIfClear() {
  if (!isWayClear()) return;
  const follow = waiting;
  forgetWaitingPress();
  follow?.();
}

/** Follows a press now, or as soon as the way is clear. Only the last one waits. */
export function whenWayIsClear(follow: () => void) {
  forgetWaitingPress();
  waiting = follow;
  // A call may have come meanwhile: nothing opens over it.
  stopWatching = watchNavigation(() => isCallOpen() || followIfClear());
  followIfClear();
}
