import { type Fake, sendsEvents } from '../device.ts';

/** Enough for the library to load, as the PDF view needs it. */
export const fake: Fake = () => ({ turbo: { ReactNativeBlobUtil: sendsEvents } });
