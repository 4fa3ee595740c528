export { DownloadHeader } from './DownloadHeader';
export { PdfComponent } from './PdfComponent';
export { useFetchAndSharePdf } from './useSharePdf';
