/*
 * Offers two native modules as empty objects, without any functions.
 */
import type { Fake } from '../device.ts';

export const fake: Fake = () => ({ turbo: { RNSModule: {}, RNCSafeAreaContext: {} } });
