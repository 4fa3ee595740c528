import { network } from '../../platform/network';
import { store } from '../store';
import { updateNetInfo } from './slice';

/** From now on the state knows whether there is a connection, until the returned function is called. */
export const netInfoListener = () => network.subscribe((event) => store.dispatch(updateNetInfo(event)));

/** Asks the phone itself: at a start the state says "connected" until its first event. */
export const isOffline = async () => (await network.fetch().catch(() => undefined))?.isConnected === false;
