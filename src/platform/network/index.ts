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

const LOOK_MS = 50;
const MOST_LOOKS = 20;

/** A process on Android begins with "unknown, not connected", and knows better a moment later. */
const isKnown = ({ type }: NetInfoState) => type !== NetInfoStateType.unknown;

async function look(looks = 1): Promise<NetInfoState> {
  const state = await NetInfo.refresh();
  if (isKnown(state) || looks === MOST_LOOKS) return state;
  await new Promise<void>((resolve) => setTimeout(resolve, LOOK_MS));
  return look(looks + 1);
}

/** The connectivity monitor. */
export const network: Network = {
  fetch: async () => toState(await look()),
  subscribe: (listener) => NetInfo.addEventListener((state) => void (isKnown(state) && listener(toState(state)))),
};
