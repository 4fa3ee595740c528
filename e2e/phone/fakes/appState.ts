import { constants, type Fake, sendsEvents } from '../device.ts';

/** A change is the event "appStateDidChange" with `{ app_state }`. */
export const fake: Fake = () => ({
  turbo: {
    AppState: {
      ...constants({ initialAppState: 'active' }),
      ...sendsEvents,
      getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
    },
  },
});
