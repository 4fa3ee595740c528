import { createHash } from 'node:crypto';
import { type Fake, kept } from '../device.ts';
import { SharedObject } from '../expo.ts';
import { storedFiles } from './files.ts';
import { deadEnds } from './http.ts';

interface UploadOptions {
  httpMethod: string;
  headers?: Record<string, string>;
}

/** How fast files leave the phone. */
export const uploadLine = kept(() => ({ bytesPerSecond: Number.POSITIVE_INFINITY }));

const STEP_MS = 100;
const SEND_BUFFER = 64 * 1024;
/** The native clients give up after this time without a byte or an answer. */
const PATIENCE_MS = 60_000;

/** The system tells by its extension what a file is. */
const previewable = /\.(pdf|png|jpe?g|gif|webp|heic|svg|txt|csv|json|xml|html?|docx?|xlsx?|pptx?|zip|mp[34]|wav)$/i;

/** How long the member looks at a preview. */
const LOOK_MS = 2000;

/** The addresses of the files that the document preview has shown. */
export const previewed = kept((): string[] => []);

/** The `File` of `expo-file-system`, with the same stored files as its older interface. Uploads are really sent. */
export const fake: Fake = (device, { error }) => {
  const files = storedFiles(device);
  let isPreviewOpen = false;

  class FileSystemFile extends SharedObject {
    uri: string;

    constructor(uri: string) {
      super();
      this.uri = uri;
    }

    get exists() {
      return files.has(this.uri);
    }

    get size() {
      return files.get(this.uri)?.length ?? 0;
    }

    validatePath() {}

    /** Takes its time, as with a file that is online. */
    async copy(to: FileSystemFile) {
      await new Promise<void>((resolve) => device.clock.after(1000, resolve));
      const content = files.get(this.uri);
      if (!content) throw error('ERR_UNEXPECTED');
      files.set(to.uri, content);
    }

    /** Ends with the preview's opening. Another one can't open until the member has closed it, which nobody reports. */
    async preview() {
      if (isPreviewOpen) throw error('ERR_FILE_PREVIEW_IN_PROGRESS', 'File preview is already in progress');
      if (!files.has(this.uri) || !previewable.test(this.uri)) throw error('ERR_FILE_PREVIEW');
      previewed(device).push(this.uri);
      isPreviewOpen = true;
      device.clock.after(LOOK_MS, () => {
        isPreviewOpen = false;
      });
    }

    async digest(algorithm: string) {
      const content = files.get(this.uri);
      if (!content) throw error('ERR_UNABLE_TO_READ');
      return createHash(algorithm).update(content).digest('hex');
    }
  }

  const pass = (milliseconds: number) => new Promise<void>((resolve) => device.clock.after(milliseconds, resolve));

  class FileSystemUploadTask extends SharedObject {
    #running = new AbortController();

    start(url: string, file: FileSystemFile, options: UploadOptions) {
      const { signal } = this.#running;
      const cancelled = new Promise<never>((_, reject) => {
        signal.addEventListener('abort', () => reject(error('ERR_UPLOAD_CANCELLED')));
      });
      return Promise.race([this.#send(url, files.get(file.uri), options), cancelled]);
    }

    cancel() {
      this.#running.abort();
    }

    /** Goes on until all has arrived. What lies in the send buffer counts as sent, though the line still has to carry it. */
    async #travel(url: string, length: number) {
      const isDead = deadEnds(device).some((address) => address.test(url));
      const step = isDead ? 0 : (uploadLine(device).bytesPerSecond * STEP_MS) / 1000;
      let heard = { bytesSent: 0, at: device.clock.now };
      for (let arrived = step; arrived < length; arrived += step) {
        const bytesSent = Math.min(arrived + SEND_BUFFER, length);
        if (bytesSent > heard.bytesSent) {
          heard = { bytesSent, at: device.clock.now };
          this.emit('progress', { bytesSent, totalBytes: length });
        }
        await pass(STEP_MS);
        if (this.#running.signal.aborted) return;
        if (device.clock.now - heard.at >= PATIENCE_MS) throw error('ERR_UNABLE_TO_UPLOAD');
      }
    }

    async #send(url: string, content: Buffer | undefined, { httpMethod: method, headers }: UploadOptions) {
      if (!content) throw error('ERR_UNABLE_TO_UPLOAD');
      await this.#travel(url, content.length);
      const { signal } = this.#running;
      const answer = await device.clock
        .holdFor(fetch(url, { method, headers, body: new Uint8Array(content), signal }))
        .catch(() => undefined);
      if (!answer) throw error('ERR_UNABLE_TO_UPLOAD');
      return { status: answer.status, headers: Object.fromEntries(answer.headers), body: await answer.text() };
    }
  }

  return {
    expo: {
      FileSystem: {
        cacheDirectory: 'file:///cache/',
        documentDirectory: 'file:///files/',
        FileSystemFile,
        FileSystemDirectory: class extends SharedObject {},
        FileSystemUploadTask,
        FileSystemDownloadTask: class extends SharedObject {},
      },
    },
  };
};
