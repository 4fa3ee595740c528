import type { NetworkState } from '../network/types';

export const CONNECTION_KEY = 'played-connection';

/** A browser only knows whether there is a network. The kind of connection is simulated, and can be chosen. */
export const connections = {
  'Wi-Fi': { type: 'wifi', details: { strength: 99, cellularGeneration: null } },
  'Wi-Fi fraco': { type: 'wifi', details: { strength: 20, cellularGeneration: null } },
  '4G': { type: 'cellular', details: { strength: null, cellularGeneration: '4g' } },
  '3G': { type: 'cellular', details: { strength: null, cellularGeneration: '3g' } },
} satisfies Record<string, Partial<NetworkState>>;

type Connection = keyof typeof connections;

export const isConnection = (name: string): name is Connection => Object.hasOwn(connections, name);

/** The listeners in this tab. Other tabs learn of a change by the browser's storage event. */
export const listeners = new Set<() => void>();

export function playedConnection(): Connection {
  const name = localStorage.getItem(CONNECTION_KEY) ?? '';
  return isConnection(name) ? name : 'Wi-Fi';
}

export function playConnection(name: Connection) {
  localStorage.setItem(CONNECTION_KEY, name);
  for (const listener of listeners) listener();
}
