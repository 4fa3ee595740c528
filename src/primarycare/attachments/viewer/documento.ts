import type { Talvez } from '../../../core/types';

export interface Documento {
  mimeType?: Talvez<string>;
  /** Wins over the address. */
  base64?: Talvez<string>;
  url?: Talvez<string>;
}

/** Some servers write the content in lines, which an address can't have. */
export const toDataAddress = (mimeType: string, base64: string) =>
  `data:${mimeType};base64,${base64.replace(/\s+/g, '')}`;
