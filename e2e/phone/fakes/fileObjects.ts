import { createHash } from 'node:crypto';
import type { Fake } from '../device.ts';
import { SharedObject } from '../expo.ts';
import { storedFiles } from './files.ts';

/** The `File` of `expo-file-system`, over the same files as its older interface. */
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

    async digest(algorithm: string) {
      const content = files.get(this.uri);
      if (!content) throw error('ERR_UNABLE_TO_READ');
      return createHash(algorithm).update(content).digest('hex');
    }
  }

  return {
    expo: {
      FileSystem: {
        cacheDirectory: 'file:///cache/',
        documentDirectory: 'file:///files/',
        FileSystemFile,
        FileSystemDirectory: class extends SharedObject {},
        FileSystemUploadTask: class extends SharedObject {},
        FileSystemDownloadTask: class extends SharedObject {},
      },
    },
  };
};
