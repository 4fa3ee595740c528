import { statusDoc } from '../status';
import { findDoc, getData, isRunning, store, updateDoc } from '../store';
import type { DocRecord } from '../types';

const ABORT_MS = 1000;

function stop({ key, upload }: DocRecord) {
  store.dispatch(updateDoc({ key, status: statusDoc.error, retrying: false }));
  if (upload) setTimeout(upload.abort, ABORT_MS);
}

/** Stops this file, or every running one if none is given. The transfer itself is cut a second later. */
export function abortUploadS3(doc?: Pick<DocRecord, 'key'>) {
  // Read from the store, because a file may have arrived since its card was drawn.
  const docs = doc ? [findDoc(doc.key)] : getData().docs;
  for (const current of docs) if (current && isRunning(current)) stop(current);
}
