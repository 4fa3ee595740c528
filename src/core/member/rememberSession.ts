import { store } from '../store';
import { getTokenUsuarioLogado } from './slice';

const readToken = () => getTokenUsuarioLogado(store.getState());

/** Gives a check whether the same session still runs: what one member began must not go on for the next. */
export function rememberSession() {
  const token = readToken();
  return () => readToken() === token;
}
