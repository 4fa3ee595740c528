import { network } from '../../src/platform/network';
import { statusDoc } from '../status';
import type { DocPart } from '../types';
import { sentDocSucces, updateNetInfo } from './actions';
import { store } from './container';
import { findDoc } from './selectors';

/** Reports a step of a transfer. A file that was stopped stays so, whatever its transfer reports later. */
export function sentDoc(part: DocPart) {
  const isStopped = findDoc(part.key)?.status === statusDoc.error;
  store.dispatch(sentDocSucces(isStopped ? { ...part, status: statusDoc.error } : part));
}

let isListening = false;

/** Keeps `connection` current from now on. */
export function getStatusConnection() {
  if (isListening) return;
  isListening = true;
  network.subscribe((report) => store.dispatch(updateNetInfo(report)));
}
