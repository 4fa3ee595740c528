/*
 * Keeps the last connectivity event, which the reducer takes from `updateNetInfo` and the two
 * selectors read.
 */
import type { NetworkState } from '../../platform/network';
import type { RootState } from '../store';

/** The last connectivity event. Connected until the first one arrives. */
interface NetInfoState {
  data: Partial<NetworkState>;
  error: boolean;
  loading: boolean;
}

const initialState: NetInfoState = { data: { isConnected: true }, error: false, loading: false };

export const updateNetInfo = (event: NetworkState) => ({ type: 'NETINFO:UPDATE', payload: event }) as const;

export function netInfoReducer(state = initialState, action: ReturnType<typeof updateNetInfo>): NetInfoState {
  // The event replaces `data` as a whole, so a field that it lacks isn't kept from the event
  // before.
  return action.type === 'NETINFO:UPDATE' ? { ...state, data: action.payload } : state;
}

export const getNetInfo = (state: RootState) => state.netInfo.data;
export const getStatusInternetConnection = (state: RootState) => state.netInfo.data.isConnected;
