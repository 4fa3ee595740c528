import { File } from 'expo-file-system';
import { toAddress } from '../files/paths';
import type { FileInfo } from './types';

export type { Digests } from './types';

export const fileInfo: FileInfo = {
  size: async (path) => {
    const file = new File(toAddress(path));
    // The library gives the size 0 for a file that it cannot read.
    if (!file.exists) throw new Error('There is no such file.');
    return file.size;
  },
  digests: async (path) => {
    const file = new File(toAddress(path));
    return { sha256: await file.digest('SHA-256'), md5: await file.digest('MD5') };
  },
};
