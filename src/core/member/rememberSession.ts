import { store } from '../store';
import { getTokenUsuarioLogado } from './slice';

const readToken = () => getTokenUsuarioLogado(store.getState());

/**
 * Gives a function that checks whether the same session still runs. Use it to stop what one member began before the
 * next one logs in.
 */
export function rememberSession() {
  const token = readToken();
  return () => readToken() === token;
}
