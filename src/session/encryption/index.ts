import { useEffect, useState } from 'react';
import { reportCrash } from '../../core/crash';
import { persistor, store } from '../../core/store';
import { getEncryptionKey } from './sessionKey';

const READY_MS = 500;

/** From here on the session is stored encrypted, and the stored one is back. */
async function protectSession() {
  const { key } = await getEncryptionKey();
  persistor.pause();
  store.injectUserReducer(key);
  await persistor.persist();
}

/**
 * Reads or creates the session key and gives it to the state container. Without a key the application goes on: the
 * session then lives in memory only.
 */
export function useEncryptionData() {
  const [loadingEncryption, setLoadingEncryption] = useState(true);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let closed = false;
    const ready = () => {
      if (!closed) timer = setTimeout(() => setLoadingEncryption(false), READY_MS);
    };
    protectSession().catch(reportCrash).finally(ready);
    return () => {
      closed = true;
      clearTimeout(timer);
    };
  }, []);

  return { loadingEncryption };
}
