import { useSyncExternalStore } from 'react';

const subscribe = (listener: () => void) => {
  globalThis.addEventListener('hashchange', listener);
  return () => globalThis.removeEventListener('hashchange', listener);
};

/** The parts of the address after "#desenvolvimento". */
export function useAddress(): string[] {
  const hash = useSyncExternalStore(subscribe, () => globalThis.location.hash);
  return decodeURIComponent(hash).split('/').slice(1).filter(Boolean);
}

export const open = (...parts: string[]) => {
  globalThis.location.hash = ['#desenvolvimento', ...parts].map(encodeURI).join('/');
};
