export { DownloadHeader } from './DownloadHeader';
export { PdfComponent } from './PdfComponent';
export { PdfScreen } from './PdfScreen';
export { useFetchAndSharePdf } from './useSharePdf';
