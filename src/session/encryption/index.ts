import { useEffect, useState } from 'react';
import { reportCrash } from '../../core/crash';
import { getSaida, setLogout } from '../../core/member/slice';
import { persistor, store } from '../../core/store';
import { untilEverybodyLeft } from '../workflows/logout';
import { getEncryptionKey } from './sessionKey';

const READY_MS = 500;

async function restoreSession() {
  const { key } = await getEncryptionKey();
  persistor.pause();
  store.injectUserReducer(key);
  await persistor.persist();
  // Finishes a logout that was cut short when the application closed.
  const saida = getSaida(store.getState());
  if (saida) store.dispatch(setLogout(saida));
}

let protecting: Promise<void> | undefined;

/**
 * Restores the stored session, and stores it encrypted from here on. Roots and background handlers share one run. Only
 * a failed run is repeated: the phone may have been locked, and with it the keychain.
 */
export function protectSession(): Promise<void> {
  protecting ??= restoreSession().catch((error) => {
    protecting = undefined;
    throw error;
  });
  return protecting;
}

/**
 * Reads or creates the session key and gives it to the state container. Without a key the application goes on: the
 * session then lives in memory only.
 */
export function useEncryptionData() {
  const [loadingEncryption, setLoadingEncryption] = useState(true);

  useEffect(() => {
    const ready = () => void setTimeout(() => setLoadingEncryption(false), READY_MS);
    protectSession().then(untilEverybodyLeft).catch(reportCrash).finally(ready);
  }, []);

  return { loadingEncryption };
}
