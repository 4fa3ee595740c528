export { download } from './download';
export {
  getExtensionFromContentDisposition,
  getExtensionFromFileName,
  getExtensionFromMimeType,
  getFileNameFromContentDisposition,
  withExtension,
} from './extensions';
export { IconFile } from './IconFile';
export { PermissionError, switchError } from './permission';
export { shareDefault } from './shareDefault';
export type { ArquivoCompartilhado } from './shareFile';
export { useShareFile } from './useShareFile';
