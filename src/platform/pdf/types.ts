import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfPagesProps {
  /** An address, a Base64 data address, or "file://" and a path. */
  uri: string;
  /** Initial zoom; 1 unless given. */
  scale?: number;
  /** Pages follow each other across instead of downwards. */
  horizontal?: boolean;
  /** The document is shown; `filePath` is the local file behind it. */
  onLoad?: (document: { filePath: string; pages: number }) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
