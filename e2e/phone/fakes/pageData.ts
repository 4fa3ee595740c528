import { type Fake, silentAsync } from '../device.ts';

/** Our own module. */
export const fake: Fake = () => ({ expo: { PageData: silentAsync('clear') } });
