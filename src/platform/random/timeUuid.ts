import { v1 } from 'uuid';

/** The library's own random source does not exist on the phones, so it is given 16 bytes of ours. */
export const timeUuidOf = (bytes: Uint8Array): string => v1({ random: bytes });
