import { useState } from 'react';
import { withoutSignature } from './source';

interface Picture {
  uri: string;
  state: 'loading' | 'loaded' | 'failed';
}

/**
 * For a view that says whether its picture has loaded or failed. Unless it has failed, draw a `RemoteImage` with the
 * `uri` that this gives, and with that as its `key`. An address that was only signed anew is used once the last one has
 * failed, so that no picture begins to load again.
 */
export function usePicture(address: string) {
  const [{ uri, state }, setPicture] = useState<Picture>({ uri: address, state: 'loading' });
  const isOther = withoutSignature(uri) !== withoutSignature(address);
  if (isOther || (state === 'failed' && uri !== address)) setPicture({ uri: address, state: 'loading' });

  // What comes late from an earlier address counts for nothing.
  const become = (next: Picture['state']) => () => setPicture((now) => (now.uri === uri ? { uri, state: next } : now));
  return {
    uri,
    hasLoaded: state === 'loaded',
    hasFailed: !uri || state === 'failed',
    onLoad: become('loaded'),
    onError: become('failed'),
    retry: () => setPicture((now) => (now.state === 'failed' ? { ...now, state: 'loading' } : now)),
  };
}
