export interface SharedFile {
  /** "file://" and a path, or a Base64 data address. */
  address: string;
  mimeType: string;
  /** Name that the receiver sees for a data address, with its extension. */
  name?: string;
}

export interface Share {
  /** Opens the share sheet. Closing it without a choice counts as success. */
  file(file: SharedFile): Promise<void>;
}
