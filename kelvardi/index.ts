export { DocsViewer } from './list/DocsViewer';
export { DocumentsManager } from './panel/DocumentsManager';
export { hasFilesInPanel } from './panel/turns';
export type { DocumentsManagerProps } from './panel/types';
export type { UploadedDoc } from './types';
export { CarrouselDocs } from './viewer/CarrouselDocs';
