import { type Fake, silentAsync } from '../device.ts';

/** Our own module. */
export const fake: Fake = ({ os }) => (os === 'android' ? { expo: { PageData: silentAsync('clear') } } : {});
