import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

export type { NetworkState } from './types';

const toState = ({ isConnected, isInternetReachable, type, details }: NetInfoState): NetworkState => ({
  isConnected,
  isInternetReachable,
  type,
  details: {
    strength: details && 'strength' in details ? details.strength : null,
    cellularGeneration: details && 'cellularGeneration' in details ? details.cellularGeneration : null,
  },
});

/** The connectivity monitor. */
export const network: Network = {
  fetch: async () => toState(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};
