import { type Fake, silent, silentAsync } from '../device.ts';

export const fake: Fake = () => ({
  expo: { ExpoSplashScreen: { ...silent('hide'), ...silentAsync('preventAutoHideAsync') } },
});
