import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfPagesProps {
  /** An address, or a Base64 data address. Empty if no server has given one: then a copy of the record has to do. */
  uri: string;
  /**
   * Which document this is, among all of the application; without it, the address says so. Needed if the server may use
   * the same address for another document, or sign it anew each time.
   */
  record?: string;
  /**
   * Asks for a new address, because the server has refused the present one: its signature may have expired. Rejects if no
   * answer comes.
   */
  renewAddress?: () => Promise<string | null | undefined>;
  /**
   * What happens to the local copy. "kept" (the default): later openings show it, as long as it is one of the latest
   * few. "renewed": each opening asks the server, and shows the copy only if no answer comes. "passing": it is deleted
   * when the pages close. The copy of a data address is always "passing".
   */
  copy?: 'kept' | 'renewed' | 'passing';
  /** Initial zoom; 1 unless given. */
  scale?: number;
  /** The pages stand side by side instead of one below the other. */
  horizontal?: boolean;
  /**
   * The document is shown; `filePath` is the local file behind it. `isOld`: it should have been renewed, but no answer
   * came.
   */
  onLoad?: (document: { filePath: string; pages: number; isOld: boolean }) => void;
  /** The document can't be shown. The view stays empty then, so whoever draws it has to say so. */
  onError: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
