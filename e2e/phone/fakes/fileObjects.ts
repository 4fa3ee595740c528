import { createHash } from 'node:crypto';
import { type Fake, kept } from '../device.ts';
import { SharedObject } from '../expo.ts';
import { storedFiles } from './files.ts';
import { deadEnds } from './http.ts';

interface UploadOptions {
  httpMethod: string;
  headers?: Record<string, string>;
}

/** The addresses of the files that the document preview has shown. */
export const previewed = kept((): string[] => []);

/** The `File` of `expo-file-system`, with the same stored files as its older interface. Uploads are really sent. */
export const fake: Fake = (device, { error }) => {
  const files = storedFiles(device);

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

    async preview() {
      if (!files.has(this.uri)) throw error('ERR_FILE_PREVIEW');
      previewed(device).push(this.uri);
    }

    async digest(algorithm: string) {
      const content = files.get(this.uri);
      if (!content) throw error('ERR_UNABLE_TO_READ');
      return createHash(algorithm).update(content).digest('hex');
    }
  }

  class FileSystemUploadTask extends SharedObject {
    #running = new AbortController();

    start(url: string, file: FileSystemFile, options: UploadOptions) {
      // The library has no time limit.
      if (deadEnds(device).some((address) => address.test(url))) return this.#untilCancelled();
      return device.clock.holdFor(this.#send(url, files.get(file.uri), options));
    }

    cancel() {
      this.#running.abort();
    }

    #untilCancelled() {
      return new Promise((_, reject) => {
        this.#running.signal.addEventListener('abort', () => reject(error('ERR_UNABLE_TO_UPLOAD')));
      });
    }

    async #send(url: string, content: Buffer | undefined, { httpMethod: method, headers }: UploadOptions) {
      if (!content) throw error('ERR_UNABLE_TO_UPLOAD');
      this.emit('progress', { bytesSent: 0, totalBytes: content.length });
      try {
        const answer = await fetch(url, {
          method,
          headers,
          body: new Uint8Array(content),
          signal: this.#running.signal,
        });
        return { status: answer.status, headers: Object.fromEntries(answer.headers), body: await answer.text() };
      } catch {
        throw error('ERR_UNABLE_TO_UPLOAD');
      }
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
