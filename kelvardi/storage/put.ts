import { type TransferAnswer, type TransferProgress, transfer } from '../../src/platform/transfer';
import type { Credencial } from '../client';
import { isSuccess, messageOf } from '../client/request';
import type { Address } from './address';
import { ask, type Pause, untilAnswered } from './ask';

/** Time without any progress after which a transfer is aborted. The whole transfer may take longer. */
const STALL_MS = 60_000;

interface Upload {
  address: Address;
  path: string;
  sha256: string;
  headers: Record<string, string>;
  signal: AbortSignal;
  pause: Pause;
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

/** Keeps only the code and message of a refusal: the rest may quote the request's headers. */
function readAnswer({ status, headers, body }: TransferAnswer): PutResult {
  if (isSuccess(status)) return { tag: headers.etag };
  return { failure: summary(status, body.match(/<Code>([^<]*)/)?.[1], body.match(/<Message>([^<]*)/)?.[1]) };
}

class Aborted extends Error {}

/** One attempt. It is aborted by the signal, or when there is no progress for a minute. */
async function transferOnce({ address, path, signal, onProgress }: Upload, headers: Record<string, string>) {
  const attempt = new AbortController();
  const cut = () => attempt.abort();
  let stall = setTimeout(cut, STALL_MS);
  signal.addEventListener('abort', cut);
  if (signal.aborted) cut();

  function report(progress: TransferProgress) {
    if (attempt.signal.aborted) return;
    clearTimeout(stall);
    stall = setTimeout(cut, STALL_MS);
    onProgress(progress);
  }

  try {
    return await transfer.put({ url: address.url, path, headers, signal: attempt.signal, onProgress: report });
  } catch (failure) {
    throw attempt.signal.aborted ? new Aborted(messageOf(failure)) : failure;
  } finally {
    // Makes `report` ignore late progress.
    cut();
    clearTimeout(stall);
    signal.removeEventListener('abort', cut);
  }
}

/** Sends a file in one piece, and again if no answer comes. Never rejects. */
export async function putObject(credencial: Credencial, upload: Upload): Promise<PutResult> {
  const headers = { ...upload.headers, 'x-amz-content-sha256': upload.sha256 };
  const send = (signed: Record<string, string>) => transferOnce(upload, signed);
  const attempt = () => ask(credencial, upload.address, { method: 'PUT', headers }, send);
  try {
    return readAnswer(await untilAnswered(attempt, upload.pause));
  } catch (failure) {
    const errorCode = failure instanceof Aborted ? 'RequestAbortedError' : 'NetworkingError';
    return { failure: summary(0, errorCode, messageOf(failure)) };
  }
}
