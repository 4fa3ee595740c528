import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import type { FullScreen } from './types';

interface FullScreenIntent {
  canUseFullScreenIntent(): Promise<boolean>;
  openFullScreenIntentSettings(): void;
}

/** Our own, in `modules/call-support`. Only Android has it. */
const native = () => requireNativeModule<FullScreenIntent>('FullScreenIntent');

const ANDROID_14 = 34;
const isNeeded = Platform.OS === 'android' && Platform.Version >= ANDROID_14;

export const fullScreen: FullScreen = {
  isNeeded,
  isAllowed: async () => !isNeeded || native().canUseFullScreenIntent(),
  openSettings: () => {
    if (Platform.OS === 'android') native().openFullScreenIntentSettings();
  },
};
