/** After "denied" the system can ask again; after "blocked" only its settings help. */
export type StoragePermission = 'granted' | 'denied' | 'blocked';

export interface Downloads {
  /** Asks for the permission to write to the public folder, where the system requires one. */
  requestPermission(): Promise<StoragePermission>;
  /**
   * Android: the download manager puts the file into the Download folder. iOS: the file is saved, and its preview opens
   * if `mayShow` is still true. Rejects when the server refuses, the transfer fails or the preview does not open.
   */
  save(file: { url: string; fileName: string; mayShow: () => boolean }): Promise<void>;
}
