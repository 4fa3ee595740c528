import { type Fake, sendsEvents, silentAsync } from '../device.ts';

/**
 * The phones only tell of applications whose schemes the project names. Any other seems to be missing, but opens all the
 * same.
 */
const named = /^(https?|tel|mailto|sms|geo|market|itms-apps|maps|comgooglemaps|waze|moovit|uber|taxis99):/;

/** A link that arrives while the application runs is the event "url" with `{ url }`. */
export const fake: Fake = ({ os }) => ({
  turbo: {
    [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      ...sendsEvents,
      ...silentAsync('openURL', 'openSettings'),
      getInitialURL: async () => null,
      canOpenURL: async (url: string) => named.test(url),
    },
  },
});
