/** Both in lower-case hexadecimal digits. */
export interface Digests {
  sha256: string;
  md5: string;
}

/** What is measured on one of the application's files, which is never held in memory whole. Paths as in `files`. */
export interface FileInfo {
  /** In bytes. Rejects when there is no such file. */
  size(path: string): Promise<number>;
  digests(path: string): Promise<Digests>;
}
