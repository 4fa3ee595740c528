/*
 * Offers `exitApp` and `forceCloseApp` as silent functions on every device.
 */
import { type Fake, silent } from '../device.ts';

export const fake: Fake = () => ({ expo: { CallSupport: silent('exitApp', 'forceCloseApp') } });
