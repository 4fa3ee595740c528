import { type Fake, sendsEvents, silent } from '../device.ts';

/** A change is the event "netInfo.networkStatusDidChange" with such a state. */
export const fake: Fake = () => ({
  turbo: {
    RNCNetInfo: {
      ...sendsEvents,
      ...silent('configure'),
      // Only Android says whether the internet is reachable. Left open, the library would ask a server out there.
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
  },
});
