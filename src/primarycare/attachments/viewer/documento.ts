import type { Talvez } from '../../../core/types';

export interface Documento {
  mimeType?: Talvez<string>;
  /** Wins over the address. */
  base64?: Talvez<string>;
  url?: Talvez<string>;
}

export const toDataAddress = (mimeType: string, base64: string) => `data:${mimeType};base64,${base64}`;
