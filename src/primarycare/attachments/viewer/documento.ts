import type { Talvez } from '../../../core/types';

export interface Documento {
  mimeType?: Talvez<string>;
  /** Used rather than `url` if both are there. */
  base64?: Talvez<string>;
  url?: Talvez<string>;
}

/** Some servers break the content into lines, which a data address must not have. */
export const toDataAddress = (mimeType: string, base64: string) =>
  `data:${mimeType};base64,${base64.replace(/\s+/g, '')}`;
