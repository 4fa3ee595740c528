import { network } from '../../platform/network';
import { store } from '../store';
import { updateNetInfo } from './slice';

/** From now on the state is updated when the connection changes. The returned function ends this. */
export const netInfoListener = () => network.subscribe((event) => store.dispatch(updateNetInfo(event)));

/** Asks the phone and not the state, which says "connected" at start-up until the first event. */
export const isOffline = async () => (await network.fetch().catch(() => undefined))?.isConnected === false;
