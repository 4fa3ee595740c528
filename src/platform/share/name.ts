import { toFileName } from '../files/paths';
import type { SharedFile } from './types';

export const isDataAddress = (address: string): boolean => address.startsWith('data:');

export const base64Of = (address: string): string => address.slice(address.indexOf(',') + 1);

/** "boleto.pdf" of what was named so, or whose file is; "documento.pdf" of a nameless PDF. */
export function nameOf({ address, mimeType, name }: SharedFile): string {
  if (name) return toFileName(name);
  if (isDataAddress(address)) return `documento.${toFileName(mimeType.split('/')[1] ?? '')}`;
  return address.slice(address.lastIndexOf('/') + 1);
}
