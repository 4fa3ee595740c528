import { statusDoc } from '../status';
import { findDoc, getData, isRunning, store, updateDoc } from '../store';
import type { DocRecord } from '../types';

const ABORT_MS = 1000;

function stop({ key, upload }: DocRecord) {
  store.dispatch(updateDoc({ key, status: statusDoc.error, retrying: false }));
  if (upload) setTimeout(upload.abort, ABORT_MS);
}

/** Stops this file, or all running files if none is given. The transfer itself is aborted a second later. */
export function abortUploadS3(doc?: Pick<DocRecord, 'key'>) {
  // Read from the store, because the upload may have ended since the file's card was drawn.
  const docs = doc ? [findDoc(doc.key)] : getData().docs;
  for (const current of docs) if (current && isRunning(current)) stop(current);
}
