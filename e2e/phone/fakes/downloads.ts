import { basename, dirname } from 'node:path';
import { type Fake, sendsEvents, silent } from '../device.ts';
import { storedFiles } from './files.ts';

type Done = (error: string | null, ...results: unknown[]) => void;

/** What the PDF view needs to keep a document. Downloads really go out, and an error page is saved like a file. */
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
        stat: (path: string, done: Done) => {
          const content = files.get(`file://${path}`);
          if (content) done(null, { path, type: 'file', size: String(content.length), lastModified: '0' });
          else done(`failed to stat path ${path}`, null);
        },
        cp: (from: string, to: string, done: Done) => {
          const content = files.get(`file://${from}`);
          if (content) files.set(`file://${to}`, content);
          done(content ? null : `There is no file ${from}.`);
        },
        writeFile: async (path: string, encoding: BufferEncoding, data: string) => {
          const content = Buffer.from(data, encoding);
          files.set(`file://${path}`, content);
          return content.length;
        },
        unlink: (path: string, done: Done) => {
          files.delete(`file://${path}`);
          done(null, true);
        },
      },
    },
  };
};
