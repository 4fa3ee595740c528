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
  /** Streams a file from disk in one PUT. Any status is an answer; rejects when none comes or the signal aborts. */
  put(request: TransferRequest): Promise<TransferAnswer>;
}
