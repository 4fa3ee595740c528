import { type Fake, kept, sendsEvents, silentAsync } from '../device.ts';

/**
 * The phones only tell of applications whose schemes the project names. Any other seems to be missing, but opens all the
 * same.
 */
const named = /^(https?|tel|mailto|sms|geo|market|itms-apps|maps|comgooglemaps|waze|moovit|uber|taxis99):/;

const VISIT_MS = 1000;

/** What the member changes in the phone's settings the next time that the application opens them. */
export const phoneSettings = kept<{ change?: () => void }>(() => ({}));

/** A link that arrives while the application runs is the event "url" with `{ url }`. */
export const fake: Fake = (device, { emit }) => ({
  turbo: {
    [device.os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: {
      ...sendsEvents,
      ...silentAsync('openURL'),
      openSettings: async () => {
        emit('appStateDidChange', { app_state: 'background' });
        device.clock.after(VISIT_MS, () => {
          phoneSettings(device).change?.();
          phoneSettings(device).change = undefined;
          emit('appStateDidChange', { app_state: 'active' });
        });
      },
      getInitialURL: async () => null,
      canOpenURL: async (url: string) => named.test(url),
    },
  },
});
