import { decodeBase64Json } from '../../core/helpers/base64';

export interface MagicLink {
  /** A secret that signs the member in: never logged or shown. */
  tokenHash: string;
  chaveUnica?: string;
}

/** The code of a magic link; undefined for any other address. */
export function findCode(address: string): string | undefined {
  const [kind, code] =
    address
      .replace(/^https:\/\/.*?\/app\//i, '')
      .split(/[?#]/, 1)[0]
      ?.split('/') ?? [];
  return kind === 'magicLink' ? code : undefined;
}

/** What a code holds; undefined if it is damaged. */
export function readCode(code: string): MagicLink | undefined {
  try {
    const { tokenHash, chaveUnica } = decodeBase64Json<MagicLink>(decodeURIComponent(code)) ?? {};
    return tokenHash ? { tokenHash, chaveUnica } : undefined;
  } catch {
    return undefined;
  }
}
