export interface SharedFile {
  /** "file://" and a path, or a Base64 data address. */
  address: string;
  mimeType: string;
  /** The name that the receiver sees, with its extension. By default the file's own name. */
  name?: string;
  /** The title of the share sheet. Not every system shows it. */
  title?: string;
}

export interface Share {
  /**
   * Opens the share sheet, unless `isStillShown` gives false by then. Also resolves if the member closes it without a
   * choice. The file may be deleted then, because the receiver reads a copy.
   */
  file(file: SharedFile, isStillShown?: () => boolean): Promise<void>;
  /** Opens the share sheet with a text. */
  text(content: { message: string; title: string }): Promise<void>;
  /** Removes the copy that was made for the last receiver. */
  clear(): Promise<void>;
}
