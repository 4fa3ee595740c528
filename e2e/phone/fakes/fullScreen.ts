/*
 * Offers the full-screen module on Android only. The permission is refused at first and read anew
 * at each call, so a step can change it midway.
 */
import { type Fake, kept, silent } from '../device.ts';

export const fullScreen = kept(() => ({ isAllowed: false }));

export const fake: Fake = (device) =>
  device.os === 'android'
    ? {
        expo: {
          FullScreenIntent: {
            canUseFullScreenIntent: async () => fullScreen(device).isAllowed,
            ...silent('openFullScreenIntentSettings'),
          },
        },
      }
    : {};
