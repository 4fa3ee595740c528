import type { Network, NetworkState } from './types';

export type { NetworkState } from './types';

/** The browser only knows whether there is a network, so it passes for a phone with good Wi-Fi. */
function state(): NetworkState {
  const online = globalThis.navigator?.onLine !== false;
  return {
    isConnected: online,
    isInternetReachable: online,
    type: online ? 'wifi' : 'none',
    details: online ? { strength: 99, cellularGeneration: null } : null,
  };
}

export const network: Network = {
  fetch: async () => state(),
  subscribe: (listener) => {
    const report = () => listener(state());
    const events = ['online', 'offline'] as const;
    for (const event of events) globalThis.addEventListener?.(event, report);
    report();
    return () => {
      for (const event of events) globalThis.removeEventListener?.(event, report);
    };
  },
};
