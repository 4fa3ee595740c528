/*
 * Takes random bytes and UUIDs from the browser's own `crypto`, the secure source.
 */
import { timeUuidOf } from './timeUuid';

export const random = {
  bytes: (count: number): Uint8Array => crypto.getRandomValues(new Uint8Array(count)),
  uuid: (): string => crypto.randomUUID(),
  timeUuid: (): string => timeUuidOf(random.bytes(16)),
};
