import type { Talvez } from '../../../core/types';

export interface Documento {
  mimeType?: Talvez<string>;
  /** Used rather than `url` if both are there. */
  base64?: Talvez<string>;
  url?: Talvez<string>;
}
