import { isDataAddress, toFileName } from '../files/paths';
import type { SharedFile } from './types';

/**
 * The given name, else the file's own. For a data address without a name, "documento" with the extension of its type.
 */
export function nameOf({ address, mimeType, name }: SharedFile): string {
  if (name) return toFileName(name);
  if (isDataAddress(address)) return `documento.${toFileName(mimeType.split('/')[1] ?? '')}`;
  return address.slice(address.lastIndexOf('/') + 1);
}
