import { getRandomBytes, randomUUID } from 'expo-crypto';
import { timeUuidOf } from './timeUuid';

/** The secure random source. */
export const random = {
  bytes: (count: number): Uint8Array => getRandomBytes(count),
  /** A version 4 UUID. */
  uuid: (): string => randomUUID(),
  /** A version 1 UUID, which is made of the time. */
  timeUuid: (): string => timeUuidOf(getRandomBytes(16)),
};
