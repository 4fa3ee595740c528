import { isDataAddress, toFileName } from '../files/paths';
import type { SharedFile } from './types';

/** "boleto.pdf" of what was named so, or whose file is; "documento.pdf" of a nameless PDF. */
export function nameOf({ address, mimeType, name }: SharedFile): string {
  if (name) return toFileName(name);
  if (isDataAddress(address)) return `documento.${toFileName(mimeType.split('/')[1] ?? '')}`;
  return address.slice(address.lastIndexOf('/') + 1);
}
