import type { Fake } from '../device.ts';

export const fake: Fake = (_device, { present }) => ({
  expo: { ExpoSharing: { shareAsync: async () => present('the share sheet') } },
  turbo: { ShareModule: { share: async () => ({ action: 'sharedAction' }) } },
});
