import { useState } from 'react';
import { withoutSignature } from './source';

/**
 * For a view that says whether its picture has loaded or failed. Unless it has failed, draw a `RemoteImage` with the
 * `uri` that this gives, and with that as its `key`: what comes late from another address then counts for nothing.
 */
export function usePicture(address: string) {
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const isShown = loaded !== undefined && loaded !== failed && withoutSignature(loaded) === withoutSignature(address);
  const uri = isShown ? loaded : address;
  return {
    uri,
    hasLoaded: loaded === uri,
    hasFailed: !uri || failed === uri,
    onLoad: () => setLoaded(uri),
    onError: () => setFailed(uri),
    retry: () => setFailed(undefined),
  };
}
