import { openFromOutside, openOffered } from '../calls/openings';
import { canOpen } from '../core/functionalities/open';
import { getRootState } from '../core/navigation/service';

/** Whether a notification may open its page: not while the application starts, is locked, or shows an invitation. */
function isWayClear(): boolean {
  const state = getRootState();
  if (!state) return false;
  const { routeNames, routes, index } = state;
  // A visitor's lock screen only offers a login, and stays in the stack after they have left it.
  if (routeNames.includes('TabInicialVisitante')) return routes[index]?.name !== 'BiometricValidation';
  return (
    !routeNames.includes('BiometricValidation') && routes.some(({ name, state: tabs }) => name === 'TabInicial' && tabs)
  );
}

let stopWaiting = () => {};

/** Drops a waiting press at login and logout, because it was meant for the previous person. */
export const forgetWaitingPress = () => stopWaiting();

/** Opens a pressed notification now, or as soon as `isWayClear` and no call goes on. */
export function whenWayIsClear(follow: () => void) {
  stopWaiting = openFromOutside(follow, isWayClear);
}

/** Opens the functionality of a pressed notification or message, which may be new. */
export function whenOffered(id: string | number, open: () => void) {
  stopWaiting = openOffered(open, isWayClear, () => canOpen(id));
}
