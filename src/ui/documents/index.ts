export { DownloadHeader } from './DownloadHeader';
export { PdfComponent } from './PdfComponent';
