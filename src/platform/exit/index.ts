import { requireNativeModule } from 'expo';
import type { Exit } from './types';

/** Our own, in `modules/call-support`. */
const native = () => requireNativeModule<Exit>('CallSupport');

export const exit: Exit = {
  exitApp: () => native().exitApp(),
  forceCloseApp: () => native().forceCloseApp(),
};
