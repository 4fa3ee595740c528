import { bytesToUtf8 } from '@noble/ciphers/utils.js';
import { base64nopad } from '@scure/base';

export interface MagicLink {
  /** A secret that signs the member in: never logged or shown. */
  tokenHash: string;
  chaveUnica?: string;
}

/** The code of a magic link; nothing for any other address. */
export function findCode(address: string): string | undefined {
  const [kind, code] =
    address
      .replace(/^https:\/\/.*?\/app\//i, '')
      .split(/[?#]/, 1)[0]
      ?.split('/') ?? [];
  return kind === 'magicLink' ? code : undefined;
}

/** What a code says; nothing when it is damaged. */
export function readCode(code: string): MagicLink | undefined {
  try {
    const text = decodeURIComponent(code).replace(/=+$/, '');
    const link: Partial<MagicLink> | null = JSON.parse(bytesToUtf8(base64nopad.decode(text)));
    const { tokenHash, chaveUnica } = link ?? {};
    return tokenHash ? { tokenHash, chaveUnica } : undefined;
  } catch {
    return undefined;
  }
}
