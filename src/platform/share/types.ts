export interface SharedFile {
  /** "file://" and a path, or a Base64 data address. */
  address: string;
  mimeType: string;
  /** Name that the receiver sees, with its extension; without it the file's own. */
  name?: string;
  /** Of the sheet, where the system shows one. */
  title?: string;
}

export interface Share {
  /**
   * Opens the share sheet. Closing it without a choice counts as success. The file may be deleted as soon as the sheet
   * is closed: the receiver reads a copy.
   */
  file(file: SharedFile): Promise<void>;
  /** Opens the share sheet with a text. */
  text(content: { message: string; title: string }): Promise<void>;
  /** Removes the copy that the last receiver read. */
  clear(): Promise<void>;
}
