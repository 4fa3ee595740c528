import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { readFile } from '../files/index.web';
import type { FileInfo } from './types';

export type { Digests } from './types';

/** Small enough that hashing it doesn't hold up the drawing. */
const CHUNK = 512 * 1024;

export const fileInfo: FileInfo = {
  size: async (path) => (await readFile(path)).size,
  digests: async (path) => {
    const file = await readFile(path);
    const hashes = { sha256: sha256.create(), md5: md5.create() };
    for (let start = 0; start < file.size; start += CHUNK) {
      const bytes = new Uint8Array(await file.slice(start, start + CHUNK).arrayBuffer());
      hashes.sha256.update(bytes);
      hashes.md5.update(bytes);
    }
    return { sha256: bytesToHex(hashes.sha256.digest()), md5: bytesToHex(hashes.md5.digest()) };
  },
};
