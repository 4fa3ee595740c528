import { type Fake, sendsEvents } from '../device.ts';
import { storedFiles } from './files.ts';

/** What the PDF view needs for a document that came as text. */
export const fake: Fake = (device) => {
  const files = storedFiles(device);
  return {
    turbo: {
      ReactNativeBlobUtil: {
        ...sendsEvents,
        getConstants: () => ({ CacheDir: '/cache' }),
        writeFile: async (path: string, encoding: BufferEncoding, data: string) => {
          const content = Buffer.from(data, encoding);
          files.set(`file://${path}`, content);
          return content.length;
        },
        unlink: (path: string, done: (error: null, isGone: boolean) => void) => {
          files.delete(`file://${path}`);
          done(null, true);
        },
      },
    },
  };
};
