import { CONNECTION_KEY, connections, listeners, playedConnection } from '../browser/connection';
import type { Network, NetworkState } from './types';

export type { NetworkState } from './types';

function state(): NetworkState {
  const online = globalThis.navigator?.onLine !== false;
  return {
    isConnected: online,
    isInternetReachable: online,
    ...(online ? connections[playedConnection()] : { type: 'none', details: null }),
  };
}

export const network: Network = {
  fetch: async () => state(),
  subscribe: (listener) => {
    const report = () => listener(state());
    const events = ['online', 'offline'] as const;
    const onStorage = ({ key }: StorageEvent) => key === CONNECTION_KEY && report();
    listeners.add(report);
    globalThis.addEventListener?.('storage', onStorage);
    for (const event of events) globalThis.addEventListener?.(event, report);
    report();
    return () => {
      listeners.delete(report);
      globalThis.removeEventListener?.('storage', onStorage);
      for (const event of events) globalThis.removeEventListener?.(event, report);
    };
  },
};
