import { store } from '../../core/store';
import { getLoadingRecuperarSenha } from './slice';

/** Starts a step of the recovery unless one is on its way: a second tap sends nothing again. */
export function startStep(start: () => void): void {
  if (!getLoadingRecuperarSenha(store.getState())) start();
}
