import { PdfPages } from '../../platform/pdf';

interface PdfComponentProps {
  url?: string | null;
  /** The document itself, for one without an address. */
  base64?: string | null;
  /** Initial zoom. */
  scale?: number;
  /** Pages follow each other across instead of downwards. */
  horizontal?: boolean;
  /** Gets the path of the local file once the document shows. */
  onFilePath?: (file: { filePath: string }) => void;
  /** Whoever takes the failure shows it; else the viewer does. */
  onError?: () => void;
}

const addressOf = ({ url, base64 }: PdfComponentProps) =>
  url || (base64 ? `data:application/pdf;base64,${base64}` : '');

/** The pages of a document. */
export function PdfComponent({ scale = 1, horizontal = false, onFilePath, onError, ...document }: PdfComponentProps) {
  return (
    <PdfPages
      uri={addressOf(document)}
      scale={scale}
      horizontal={horizontal}
      onLoad={({ filePath }) => onFilePath?.({ filePath })}
      onError={onError}
    />
  );
}
