import { type AlertContent, showAlert } from '../alert/slice';
import { rememberSession } from '../member/rememberSession';
import { getSaida, leaveSession, type PedidoLogout } from '../member/slice';
import { store } from '../store';
import { isSessionKept } from './guards';

/** How many links are being looked at. */
let awaited = 0;
const held = new Set<() => void>();

/** Until the returned function is called, the end of the session waits: a link may bring its member a new login. */
export function awaitLogin() {
  awaited += 1;
  return () => {
    awaited -= 1;
    if (awaited > 0) return;
    for (const goOn of held) goOn();
    held.clear();
  };
}

/** Ends a session that the server no longer accepts, and tells the member, unless a new login follows. */
export async function endSession(pedido: PedidoLogout, alert: AlertContent) {
  const isSameSession = rememberSession();
  if (awaited > 0) await new Promise<void>((resolve) => held.add(resolve));
  const state = store.getState();
  // Several calls may get a 401 at once. Only the first one ends the session.
  if (!isSameSession() || getSaida(state) || isSessionKept()) return;
  if (!state.usuario.novoLogin) store.dispatch(showAlert(alert));
  store.dispatch(leaveSession(state, pedido));
}
