import { getRootState, watchNavigation } from '../core/navigation/service';

/** Nothing opens while the application starts, over the lock, or before the invitations have had their answer. */
function isWayClear(): boolean {
  const state = getRootState();
  if (!state) return false;
  const { routeNames, routes, index } = state;
  // A visitor's lock only offers a login, and stays in the stack when they walk past it.
  if (routeNames.includes('TabInicialVisitante')) return routes[index]?.name !== 'BiometricValidation';
  return !routeNames.includes('BiometricValidation') && routes.some(({ name }) => name === 'TabInicial');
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
  stopWatching = watchNavigation(followIfClear);
  followIfClear();
}
