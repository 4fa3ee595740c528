import { network } from '../../src/platform/network';
import { statusDoc } from '../status';
import type { DocPart } from '../types';
import { sentDocSucces, updateNetInfo } from './actions';
import { store } from './container';
import { findDoc } from './selectors';

/** Updates a file during its transfer. A stopped file keeps that status, even if its transfer still succeeds. */
export function sentDoc(part: DocPart) {
  const isStopped = findDoc(part.key)?.status === statusDoc.error;
  store.dispatch(sentDocSucces(isStopped ? { ...part, status: statusDoc.error } : part));
}

let isListening = false;

/** Updates `connection` in the state from now on. */
export function getStatusConnection() {
  if (isListening) return;
  isListening = true;
  network.subscribe((report) => store.dispatch(updateNetInfo(report)));
}
