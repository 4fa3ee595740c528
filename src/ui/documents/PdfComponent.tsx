import type { ComponentProps } from 'react';
import { PdfPages } from '../../platform/pdf';

type PagesProps = ComponentProps<typeof PdfPages>;

/** With `onError` the caller shows a failure, without it the viewer does. */
interface PdfComponentProps extends Pick<PagesProps, 'record' | 'copy' | 'scale' | 'horizontal' | 'onError'> {
  url?: string | null;
  /** The document itself, for one without an address. */
  base64?: string | null;
  /** Gets the path of the local file once the document shows. */
  onFilePath?: (file: { filePath: string }) => void;
}

const addressOf = ({ url, base64 }: PdfComponentProps) =>
  url || (base64 ? `data:application/pdf;base64,${base64}` : '');

/** The pages of a document. */
export function PdfComponent({ url, base64, onFilePath, ...pages }: PdfComponentProps) {
  return <PdfPages {...pages} uri={addressOf({ url, base64 })} onLoad={({ filePath }) => onFilePath?.({ filePath })} />;
}
