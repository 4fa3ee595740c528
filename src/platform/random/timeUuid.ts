import { v1 } from 'uuid';

/** The library's own random source doesn't exist on phones, so the caller gives it 16 random bytes. */
export const timeUuidOf = (bytes: Uint8Array): string => v1({ random: bytes });
