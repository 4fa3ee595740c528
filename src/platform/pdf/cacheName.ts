import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The name of the kept copy of a document: each address has its own. */
export const cacheNameOf = (url: string): string => `${bytesToHex(sha256(utf8ToBytes(url)))}.pdf`;

export const isWebAddress = (uri: string): boolean => /^https?:/i.test(uri);
