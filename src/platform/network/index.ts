import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import type { Network, NetworkState } from './types';

export type { NetworkState } from './types';

const toState = (state: NetInfoState): NetworkState => ({
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable,
  type: state.type,
  details: {
    strength: state.type === NetInfoStateType.wifi ? state.details.strength : null,
    cellularGeneration: state.type === NetInfoStateType.cellular ? state.details.cellularGeneration : null,
  },
});

/** The connectivity monitor. */
export const network: Network = {
  fetch: async () => toState(await NetInfo.refresh()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};
