import { useEffect, useState } from 'react';
import { reportCrash } from '../../core/crash';
import { getSaida, leaveSession } from '../../core/member/slice';
import { persistor, store } from '../../core/store';
import { untilEverybodyLeft } from '../workflows/logout';
import { getEncryptionKey } from './sessionKey';

const READY_MS = 500;

async function restoreSession() {
  const { key } = await getEncryptionKey();
  persistor.pause();
  store.injectUserReducer(key);
  await persistor.persist();
  // Finishes a logout that was interrupted when the application closed.
  const state = store.getState();
  const saida = getSaida(state);
  if (saida) store.dispatch(leaveSession(state, saida));
}

let protecting: Promise<void> | undefined;

/**
 * Restores the stored session, and from then on stores it encrypted. All callers share one run. Only a failed run is
 * repeated, because the phone may have been locked, and its keychain too.
 */
export function protectSession(): Promise<void> {
  protecting ??= restoreSession().catch((error) => {
    protecting = undefined;
    throw error;
  });
  return protecting;
}

/**
 * Reads or creates the session key and passes it to the store. Without a key the application still works, but the
 * session isn't stored.
 */
export function useEncryptionData() {
  const [loadingEncryption, setLoadingEncryption] = useState(true);

  useEffect(() => {
    const ready = () => void setTimeout(() => setLoadingEncryption(false), READY_MS);
    protectSession().then(untilEverybodyLeft).catch(reportCrash).finally(ready);
  }, []);

  return { loadingEncryption };
}
