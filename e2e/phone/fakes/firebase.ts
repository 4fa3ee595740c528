import { constants, type Fake, sendsEvents, silent } from '../device.ts';

/** What crash reports and push messages stand on. */
export const fake: Fake = () => ({
  turbo: {
    NativeRNFBTurboApp: {
      ...constants({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
        FIREBASE_RAW_JSON: '{}',
      }),
      ...sendsEvents,
      ...silent('eventsNotifyReady', 'eventsAddListener', 'eventsRemoveListener'),
    },
    NativeRNFBTurboUtils: {},
  },
});
