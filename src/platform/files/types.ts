export interface DownloadRequest {
  url: string;
  /** Path of the file to write; its folder must exist. */
  to: string;
  headers?: Record<string, string>;
}

export interface DownloadResult {
  /** The file is written whatever the status says. */
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
}

/**
 * The application's own files. Paths are absolute and begin with "/". Pictures, the PDF view and the share sheet need
 * "file://" before the path; the functions here accept both.
 */
export interface Files {
  /** Both without a slash at the end. The system may empty the cache. */
  cacheDirectory: string;
  documentsDirectory: string;
  /** Rejects, and removes what was written, when no answer comes or the file can't be written. */
  download(request: DownloadRequest): Promise<DownloadResult>;
  exists(path: string): Promise<boolean>;
  /** Also creates missing folders above it. Does nothing if the folder exists. */
  makeDirectory(path: string): Promise<void>;
  /** Replaces a file at the new place. */
  move(from: string, to: string): Promise<void>;
  /** Replaces a file at the new place. */
  copy(from: string, to: string): Promise<void>;
  /** Removes a file, or a folder with everything in it. Does nothing if there is none. */
  remove(path: string): Promise<void>;
  /**
   * Removes the files directly in the cache folder, such as documents that were shown, but none of its folders. Cancels
   * the downloads to the cache, and those of `downloads`; their promises then never settle.
   */
  clearCache(): Promise<void>;
  /** The files directly in the cache folder whose names begin with `prefix`, the newest first. */
  listCache(prefix: string): Promise<string[]>;
  readText(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  readBase64(path: string): Promise<string>;
  /** Also takes a Base64 data address. */
  writeBase64(path: string, base64: string): Promise<void>;
}
