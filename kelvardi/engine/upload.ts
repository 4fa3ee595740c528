/*
 * Takes one file from its source to the storage: local copy, digests, credentials, transfer, then
 * a check of the stored object and a signed address for it. `uploadFileS3` returns as soon as the
 * transfer has begun, with a handle to abort it; the rest runs on in a promise chain that ends in
 * `complete` or `reportFailure`. The file's record in the store is the shared state: the stages
 * write their status there, and after long waits it is read again, because the file may have been
 * removed or stopped.
 */
import type { Digests } from '../../src/platform/fileInfo';
import { type Credencial, getCredencialTemporaria, getURLAssinada, sendLog } from '../client';
import { messageOf } from '../client/request';
import { type StatusDoc, statusDoc, statusName } from '../status';
import {
  type Address,
  addressOf,
  headObject,
  type Pause,
  type PutResult,
  placeOf,
  putObject,
  toHeaders,
} from '../storage';
import { findDoc, getData, sentDoc, store, updateDoc } from '../store';
import type { DocRecord, HostCallbacks, RunningUpload, ServiceConfig, UploadFileInfo } from '../types';
import { failAs, localChecksums, UploadFailure, verifyRemoteSizes } from './checks';
import { runCallback, unmeasured } from './progress';
import { isWanted, receive } from './receive';

/**
 * Gathered when the transfer starts, so the check afterwards uses the same credentials, address
 * and digests even if the store's configuration has changed.
 */
interface Attempt extends Pick<HostCallbacks, 'onEndUploadFile'> {
  file: UploadFileInfo;
  digests: Digests;
  credencial: Credencial;
  address: Address;
  awsFileKey: string;
  bucket?: string;
  pause: Pause;
}

/**
 * The record is updated first and the log isn't waited for, so a slow log service doesn't hold up
 * the card.
 */
function sendDocAction(file: UploadFileInfo, status: StatusDoc, errorData: unknown) {
  const key = file.fileKey;
  sentDoc({ key, status });
  void sendLog({ ...file, key }, { errorCode: status, type: statusName(status), errorData });
}

/**
 * An `UploadFailure` brings its own status. Other errors become the general one, with just their
 * message as details.
 */
function reportFailure(file: UploadFileInfo, failure: unknown) {
  if (failure instanceof UploadFailure) sendDocAction(file, failure.status, failure.details);
  else sendDocAction(file, statusDoc.error, messageOf(failure));
}

/** Where the file goes, and with which headers. The host's `s3UploadParams` win over ours. */
function targetOf(config: ServiceConfig, { fileKey, mimeType }: UploadFileInfo, { sha256 }: Digests) {
  const { s3Bucket, s3BucketPath, s3UploadParams } = config.awsS3Config ?? {};
  // No separator is added: the path `docs/` and the key `a1` give `docs/a1`.
  const Key = `${s3BucketPath ?? ''}${fileKey}`;
  const params = { Bucket: s3Bucket, Key, ContentType: mimeType, Metadata: { sha256 }, ...s3UploadParams };
  // Read back after the spread, so a bucket or key set by the host also reaches the address and
  // the record.
  const { Bucket: bucket, Key: awsFileKey } = params;
  return {
    bucket,
    awsFileKey,
    address: addressOf({ ...placeOf(config), bucket }, awsFileKey),
    headers: toHeaders(params),
  };
}

/** Marks a file as sent only after checking that the storage has exactly its content. */
async function complete(attempt: Attempt, { tag, failure }: PutResult) {
  const { file, digests, credencial, address, awsFileKey, bucket, pause } = attempt;
  // Thrown, not returned, so that the `catch` at the end of the chain in `start` reports it like
  // the failures below.
  if (failure)
    throw new UploadFailure(failure.isNetworkError ? statusDoc.networkError : statusDoc.uploadError, failure);
  // Nobody has found a fault in the file if the check fails, so it can be sent again.
  const head = await headObject(credencial, address, pause).catch(failAs(statusDoc.uploadError));
  const fault = verifyRemoteSizes(file, head, digests);
  if (fault) throw new UploadFailure(statusDoc.fileSizeRemoteError, fault);
  // A failed signing doesn't fail the upload: the file counts as sent, only without a `signedURL`.
  const signed = await getURLAssinada({ keys: [{ key: awsFileKey }] });
  const signedURL = signed.error ? undefined : signed.data[0]?.url;
  // The member has removed it meanwhile.
  if (!findDoc(file.fileKey)) return;
  const location = address.url;
  sentDoc({ key: file.fileKey, status: statusDoc.success, awsFileKey, location, tag, bucket, signedURL });
  attempt.onEndUploadFile?.({ ...file, location, awsFileKey });
}

/**
 * Resolves both when the time is up and on an abort, so the caller has to look at the signal to
 * tell which it was.
 */
const passed = (milliseconds: number, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

/** Waits between a lost connection and the next attempt. The wait ends at once when the upload is aborted. */
const pauseOf =
  (key: string, signal: AbortSignal): Pause =>
  async (milliseconds) => {
    store.dispatch(updateDoc({ key, ...unmeasured }));
    // A listener added after the abort is never called, so without this test the pause would last
    // its full time.
    if (!signal.aborted) await passed(milliseconds, signal);
    return !signal.aborted && isWanted(key);
  };

async function start(chosen: UploadFileInfo): Promise<RunningUpload | undefined> {
  const key = chosen.fileKey;
  // The callbacks and the configuration are kept from this moment on for the whole upload.
  const { onStartUploadFile, onEndUploadFile, ...config } = getData();
  // Also replaces the error status of an earlier attempt, without which `isWanted` would turn the
  // file away further down.
  sentDoc({ key, status: statusDoc.processFile, retrying: false, progress: 0, ...unmeasured });
  const file = await receive(chosen);
  if (!file) return undefined;
  const digests = await localChecksums(file);
  if (!isWanted(key)) return undefined;
  const result = await getCredencialTemporaria();
  if (!result.status) throw new UploadFailure(result.type, result);
  const { headers, ...target } = targetOf(config, file, digests);
  // Asked again after the wait for credentials, so the host isn't told of the start of a file that
  // is no longer wanted.
  if (!isWanted(key)) return undefined;

  onStartUploadFile?.({ ...file, awsFileKey: target.awsFileKey });
  sentDoc({ key, status: statusDoc.inProgress });
  const transfer = new AbortController();
  const pause = pauseOf(key, transfer.signal);
  // Not awaited, because the caller needs the handle while the transfer runs. The `catch` covers
  // both the transfer and `complete`.
  putObject(result.data, {
    address: target.address,
    path: file.uri ?? '',
    sha256: digests.sha256,
    headers,
    signal: transfer.signal,
    pause,
    onProgress: (event) => runCallback({ event, key }),
  })
    .then((answer) => complete({ file, digests, credencial: result.data, ...target, onEndUploadFile, pause }, answer))
    .catch((failure) => reportFailure(file, failure));
  // The arrow function keeps `abort` bound to its controller, since `stop` hands it to
  // `setTimeout` as a bare function.
  return { key, upload: { abort: () => transfer.abort() } };
}

/** Checks a file and starts its transfer. Every failure, now or later, is noted in its record and logged. */
export async function uploadFileS3(doc: DocRecord): Promise<RunningUpload | undefined> {
  const { fileName, key, uri, type, fileSize, ext } = doc;
  const file = { fileName, fileKey: key, uri, mimeType: type, size: fileSize, ext };
  try {
    return await start(file);
  } catch (failure) {
    // Reached by failures before the transfer starts; later ones are reported by the chain in
    // `start`.
    reportFailure(file, failure);
    return undefined;
  }
}
