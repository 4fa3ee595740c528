import { constants, type Fake, kept, sendsEvents } from '../device.ts';

/** Where the next start takes place: iOS and Android also start an application in the background, as for a message. */
export const nextStart = kept(() => ({ state: 'active' }));

/** A change is the event "appStateDidChange" with `{ app_state }`. */
export const fake: Fake = (device) => {
  const { state } = nextStart(device);
  return {
    turbo: {
      AppState: {
        ...constants({ initialAppState: state }),
        ...sendsEvents,
        getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: state }),
      },
    },
  };
};
