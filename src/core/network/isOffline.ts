import { network } from '../../platform/network';

/** Asks the phone itself: at a start the state says "connected" until its first event. */
export const isOffline = async () => (await network.fetch().catch(() => undefined))?.isConnected === false;
