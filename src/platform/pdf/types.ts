import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfPagesProps {
  /** An address, or a Base64 data address. */
  uri: string;
  /** The record that the document belongs to, where a server may use the same address for another record later. */
  record?: string;
  /**
   * What happens to the local copy of an address. "kept", the default: every later opening shows it. "renewed": each
   * opening asks the server, and shows the copy only if no answer comes. "passing": it is deleted when the pages close,
   * as the copy of a data address always is.
   */
  copy?: 'kept' | 'renewed' | 'passing';
  /** Initial zoom; 1 unless given. */
  scale?: number;
  /** Pages follow each other across instead of downwards. */
  horizontal?: boolean;
  /** The document is shown; `filePath` is the local file behind it. */
  onLoad?: (document: { filePath: string; pages: number }) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
