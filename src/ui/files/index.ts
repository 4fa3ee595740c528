export { download } from './download';
export {
  getExtensionFromFileName,
  getExtensionFromMimeType,
  getFileNameFromContentDisposition,
  getMimeTypeFromFileName,
} from './extensions';
export { IconFile } from './IconFile';
export { PermissionError, storagePermission, switchError } from './permission';
export { shareDefault } from './shareDefault';
export type { ArquivoCompartilhado, ResultadoCompartilhamento } from './shareFile';
export { useShareFile } from './useShareFile';
