import { type AlertContent, showAlert } from '../alert/slice';
import { rememberSession } from '../member/rememberSession';
import { getSaida, leaveSession, type PedidoLogout } from '../member/slice';
import { isOutcomeAwaited } from '../navigation/awaited';
import { store } from '../store';
import { isSessionKept } from './guards';

/** How many links are being looked at. */
let links = 0;
let heldEnd: (() => void) | undefined;

/** Until the returned function is called, the end of the session waits: a link may bring its member a new login. */
export function awaitLogin() {
  links += 1;
  return () => {
    links -= 1;
    if (links > 0) return;
    heldEnd?.();
    heldEnd = undefined;
  };
}

/**
 * Ends a session that the server no longer accepts. The member needn't know if a new login follows, unless they wait for a
 * sending: its answer belongs to the old session, and is dropped.
 */
export function endSession(pedido: PedidoLogout, alert: AlertContent) {
  const isSameSession = rememberSession();
  const end = () => {
    const state = store.getState();
    // Several calls may get a 401 at once. Only the first one ends the session.
    if (!isSameSession() || getSaida(state) || isSessionKept()) return;
    if (!state.usuario.novoLogin || isOutcomeAwaited()) store.dispatch(showAlert({ ...alert, outlivesSession: true }));
    store.dispatch(leaveSession(state, pedido));
  };
  if (links > 0) heldEnd = end;
  else end();
}
