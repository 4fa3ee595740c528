export interface DownloadRequest {
  url: string;
  /** Path of the file to write; its folder must exist. */
  to: string;
  headers?: Record<string, string>;
  /** Share that has arrived, from 0 to 1; silent when the server names no size. */
  onProgress?: (share: number) => void;
}

export interface DownloadResult {
  /** The file is written whatever the status says. */
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
}

/**
 * The application's own files. Paths are absolute and begin with "/"; "file://" before a path makes the address
 * that pictures, the PDF view and the share sheet take. Every function also accepts that address.
 */
export interface Files {
  /** Both without a slash at the end. The system may empty the cache. */
  cacheDirectory: string;
  documentsDirectory: string;
  /** Rejects when no answer comes or the file cannot be written; what had been written is removed. */
  download(request: DownloadRequest): Promise<DownloadResult>;
  exists(path: string): Promise<boolean>;
  /** Creates the folders above it too; an existing folder is fine. */
  makeDirectory(path: string): Promise<void>;
  /** Replaces a file at the new place. */
  move(from: string, to: string): Promise<void>;
  /** Replaces a file at the new place. */
  copy(from: string, to: string): Promise<void>;
  /** A folder goes with everything in it; nothing there is fine. */
  remove(path: string): Promise<void>;
  /**
   * Removes the files that lie in the cache folder itself, such as documents that were shown; its folders stay. Cancels
   * the downloads to there, and those of `downloads`. Their promises then never settle.
   */
  clearCache(): Promise<void>;
  readText(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  readBase64(path: string): Promise<string>;
  writeBase64(path: string, base64: string): Promise<void>;
}
