/*
 * Takes real random values from Node, filling the given array in place, and offers two AES classes
 * without members of their own.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { Fake } from '../device.ts';
import { SharedObject } from '../expo.ts';

export const fake: Fake = () => ({
  expo: {
    ExpoCrypto: { getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes), randomUUID: () => randomUUID() },
    ExpoCryptoAES: { EncryptionKey: class extends SharedObject {}, SealedData: class extends SharedObject {} },
  },
});
