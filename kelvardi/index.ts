export { DocsViewer } from './list/DocsViewer';
export { DocumentsManager } from './panel/DocumentsManager';
export { HostInFront } from './panel/HostInFront';
export type { DocumentsManagerProps } from './panel/types';
export type { UploadedDoc } from './types';
export { CarrouselDocs } from './viewer';
