import { type Fake, sendsEvents, silent } from '../device.ts';

/** Android's library knows no connection, and says so, until the system has answered its first question. */
const LOOKING_MS = 100;

const unknown = { type: 'unknown', isConnected: false, isInternetReachable: false, details: {} };
// Only Android says whether the internet is reachable. Left open, the library would ask a server out there.
const wifi = { type: 'wifi', isConnected: true, isInternetReachable: true, details: {} };

/** A change is the event "netInfo.networkStatusDidChange" with such a state. */
export const fake: Fake = ({ os, clock }, { emit }) => {
  let state = os === 'android' ? unknown : wifi;
  let isLooking = false;
  const look = () => {
    isLooking = true;
    clock.after(LOOKING_MS, () => {
      state = wifi;
      emit('netInfo.networkStatusDidChange', state);
    });
  };
  return {
    turbo: {
      RNCNetInfo: {
        ...sendsEvents,
        ...silent('configure'),
        getCurrentState: async () => {
          if (state === unknown && !isLooking) look();
          return state;
        },
      },
    },
  };
};
