export { DocumentsManager } from './panel/DocumentsManager';
export type { DocumentsManagerProps } from './panel/types';
export type { UploadedDoc } from './types';
