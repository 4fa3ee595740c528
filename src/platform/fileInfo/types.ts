/** Both in lower-case hexadecimal digits. */
export interface Digests {
  sha256: string;
  md5: string;
}

/** Measures the application's files, without reading a whole file into memory. Paths as in `files`. */
export interface FileInfo {
  /** In bytes. Rejects when there is no such file. */
  size(path: string): Promise<number>;
  digests(path: string): Promise<Digests>;
}
