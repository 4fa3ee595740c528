import { basename, dirname } from 'node:path';
import { type Fake, sendsEvents, silent } from '../device.ts';
import { storedFiles } from './files.ts';

type Done = (error: string | null, ...results: unknown[]) => void;

/** Android's download manager, and the files that a picker leaves behind. Downloads really go out. */
export const fake: Fake = (device) => {
  const files = storedFiles(device);

  async function download(url: string, path: string, done: Done) {
    const answer = await fetch(url)
      .then(async (response) => ({ response, bytes: Buffer.from(await response.arrayBuffer()) }))
      .catch(() => undefined);
    if (!answer) return done('The connection was lost.');
    files.set(`file://${path}`, answer.bytes);
    done(null, 'path', path, { status: answer.response.status, headers: Object.fromEntries(answer.response.headers) });
  }

  return {
    turbo: {
      ReactNativeBlobUtil: {
        ...sendsEvents,
        ...silent('enableProgressReport', 'cancelRequest'),
        getConstants: () => ({ CacheDir: '/cache', SDCardDir: device.os === 'android' ? '/external' : '' }),
        ls: async (folder: string) =>
          [...files.keys()]
            .filter((address) => dirname(address) === `file://${folder}`)
            .map((address) => basename(address)),
        fetchBlob: (
          options: { path: string },
          _task: string,
          _method: string,
          url: string,
          _headers: object,
          _body: string,
          done: Done,
        ) => void device.clock.holdFor(download(url, options.path, done)),
        unlink: (path: string, done: Done) => {
          files.delete(`file://${path}`);
          done(null, true);
        },
      },
    },
  };
};
