import type { ComponentProps } from 'react';
import { PdfPages } from '../../platform/pdf';

type PagesProps = ComponentProps<typeof PdfPages>;

/** After a failure `onError` is called. Without it the viewer shows the failure itself. */
interface PdfComponentProps extends Pick<PagesProps, 'record' | 'copy' | 'scale' | 'horizontal' | 'onError'> {
  url?: string | null;
  /** The document's content, used if there is no address. */
  base64?: string | null;
  /** Called with the path of the local file when the document shows. */
  onFilePath?: (file: { filePath: string }) => void;
}

const addressOf = ({ url, base64 }: PdfComponentProps) =>
  url || (base64 ? `data:application/pdf;base64,${base64}` : '');

/** The pages of a document. */
export function PdfComponent({ url, base64, onFilePath, ...pages }: PdfComponentProps) {
  return <PdfPages {...pages} uri={addressOf({ url, base64 })} onLoad={({ filePath }) => onFilePath?.({ filePath })} />;
}
