export { askAddress } from './askAddress';
export { DownloadHeader } from './DownloadHeader';
export { PdfComponent } from './PdfComponent';
export { PdfScreen } from './PdfScreen';
export { PdfView } from './PdfView';
export { useFetchAndSharePdf } from './useSharePdf';
