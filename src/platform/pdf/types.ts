import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfPagesProps {
  /** An address, or a Base64 data address. */
  uri: string;
  /** Whose document it is, where a server may give another one the same address later. */
  record?: string;
  /**
   * What becomes of the local copy of an address. "kept", as it is unless said otherwise: it shows from then on.
   * "renewed": the server is asked at each opening, and the copy shows only without an answer. "passing": it goes with the
   * pages, as the copy of a data address always does.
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
