import { type TransferAnswer, type TransferProgress, transfer } from '../../src/platform/transfer';
import type { Credencial } from '../client';
import { isSuccess } from '../client/request';
import { messageOf } from '../helpers/failure';
import type { Address } from './address';
import { sign } from './sign';

/** A large file on a slow line may take any time, as long as it moves. */
const STALL_MS = 60_000;

interface Upload {
  address: Address;
  path: string;
  sha256: string;
  headers: Record<string, string>;
  onProgress: (progress: TransferProgress) => void;
}

const summary = (statusCode: number, errorCode?: string, message?: string) => ({
  statusCode,
  errorCode,
  message,
  isNetworkError: statusCode === 0,
  isTimeout: errorCode === 'RequestAbortedError',
});

export type PutResult = { tag?: string; failure?: ReturnType<typeof summary> };

/** Of a refusal only these two parts go on: the rest may quote the request's headers. */
function readAnswer({ status, headers, body }: TransferAnswer): PutResult {
  if (isSuccess(status)) return { tag: headers.etag };
  return { failure: summary(status, body.match(/<Code>([^<]*)/)?.[1], body.match(/<Message>([^<]*)/)?.[1]) };
}

async function send(credencial: Credencial, upload: Upload, signal: AbortSignal): Promise<PutResult> {
  const { address, path, sha256, onProgress } = upload;
  try {
    const unsigned = { ...upload.headers, 'x-amz-content-sha256': sha256 };
    const headers = await sign(credencial, address, { method: 'PUT', headers: unsigned });
    return readAnswer(await transfer.put({ url: address.url, path, headers, signal, onProgress }));
  } catch (failure) {
    return { failure: summary(0, signal.aborted ? 'RequestAbortedError' : 'NetworkingError', messageOf(failure)) };
  }
}

/** Starts to send a file in one piece. `done` never rejects. */
export function putObject(credencial: Credencial, upload: Upload) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  let stall = setTimeout(abort, STALL_MS);
  let isOver = false;

  function onProgress(progress: TransferProgress) {
    if (isOver) return;
    clearTimeout(stall);
    stall = setTimeout(abort, STALL_MS);
    upload.onProgress(progress);
  }

  const done = send(credencial, { ...upload, onProgress }, controller.signal).finally(() => {
    isOver = true;
    clearTimeout(stall);
  });
  return { abort, done };
}
