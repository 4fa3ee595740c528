import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js';
import { base64, base64nopad } from '@scure/base';

/** Converts a value to JSON, and that to standard Base64. */
export const encodeBase64Json = (value: object): string => base64.encode(utf8ToBytes(JSON.stringify(value)));

/**
 * Reads a text of `encodeBase64Json`, with or without padding. Undefined if the text is damaged. Any field may be
 * missing.
 */
export function decodeBase64Json<T extends object>(text: string): Partial<T> | undefined {
  try {
    const value = JSON.parse(bytesToUtf8(base64nopad.decode(text.replace(/[\s=]/g, ''))));
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}
