import { type Fake, silentAsync } from '../device.ts';

/**
 * The picture of the start. Nothing below it is seen or pressed: Android doesn't even draw it. Android shows the picture
 * in its main activity alone.
 */
export const fake: Fake = (_device, { screen, isRootInFront }) => {
  let isShown = true;
  screen.isCovered = () => isShown && isRootInFront('main');
  const hide = () => {
    isShown = false;
  };
  return { expo: { ExpoSplashScreen: { hide, ...silentAsync('preventAutoHideAsync') } } };
};
