import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js';
import { base64, base64nopad } from '@scure/base';

/** The standard Base64 of a value's JSON text, as UTF-8. */
export const encodeBase64Json = (value: object): string => base64.encode(utf8ToBytes(JSON.stringify(value)));

/** The record that such a text carries, padded or not; nothing when it is damaged. Any field may be missing. */
export function decodeBase64Json<T extends object>(text: string): Partial<T> | undefined {
  try {
    const value = JSON.parse(bytesToUtf8(base64nopad.decode(text.replace(/[\s=]/g, ''))));
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}
