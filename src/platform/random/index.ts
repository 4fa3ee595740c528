import { getRandomBytes, randomUUID } from 'expo-crypto';

/** The secure random source. */
export const random = {
  bytes: (count: number): Uint8Array => getRandomBytes(count),
  /** A version 4 UUID. */
  uuid: (): string => randomUUID(),
};
