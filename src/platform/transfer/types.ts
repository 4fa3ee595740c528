export interface TransferProgress {
  /** Both in bytes. */
  loaded: number;
  total: number;
}

interface TransferRequest {
  url: string;
  /** The file whose bytes are the body; a path as in `files`. */
  path: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  signal: AbortSignal;
  onProgress: (progress: TransferProgress) => void;
}

export interface TransferAnswer {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: string;
}

export interface Transfer {
  /**
   * Sends a file in one PUT, without reading the whole file into memory. Resolves for any status; rejects if no answer
   * comes or the signal aborts.
   */
  put(request: TransferRequest): Promise<TransferAnswer>;
}
