import { type Fake, silent } from '../device.ts';

export const fake: Fake = () => ({ turbo: { RNCWebViewModule: silent('shouldStartLoadWithLockIdentifier') } });
