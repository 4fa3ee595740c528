import { type Fake, sendsEvents, silentAsync } from '../device.ts';

/** A link that arrives while the application runs is the event "url" with `{ url }`. */
export const fake: Fake = ({ os }) => ({
  turbo: {
    [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      ...sendsEvents,
      ...silentAsync('openURL', 'openSettings'),
      getInitialURL: async () => null,
      canOpenURL: async () => true,
    },
  },
});
