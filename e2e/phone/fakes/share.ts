import { type Fake, silentAsync } from '../device.ts';

export const fake: Fake = () => ({
  expo: { ExpoSharing: silentAsync('shareAsync') },
  turbo: { ShareModule: { share: async () => ({ action: 'sharedAction' }) } },
});
