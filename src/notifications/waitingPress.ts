import type { NavigationState } from '@react-navigation/native';
import { isCallOpen } from '../core/navigation/roots';
import { getRootState, watchNavigation } from '../core/navigation/service';

/** Some pages exist only in the profile's tab, which is drawn a moment after the first tab. */
function isProfileDrawn({ routes }: NavigationState): boolean {
  const tabs = routes.find(({ name }) => name === 'TabInicial')?.state?.routes;
  return Boolean(tabs?.every(({ name, state }) => name !== 'MeuPerfil' || state));
}

/** Nothing opens while the application starts, over the lock, or before the member has answered the invitations. */
function isWayClear(): boolean {
  const state = getRootState();
  if (!state) return false;
  const { routeNames, routes, index } = state;
  // For a visitor the lock only offers a login, and stays in the stack after they have left it.
  if (routeNames.includes('TabInicialVisitante')) return routes[index]?.name !== 'BiometricValidation';
  return !routeNames.includes('BiometricValidation') && isProfileDrawn(state);
}

let waiting: (() => void) | undefined;
let stopWatching: (() => void) | undefined;

/** After a login or a logout, a press that waited was meant for somebody else. */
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
