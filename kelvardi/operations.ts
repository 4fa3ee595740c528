import { random } from '../src/platform/random';
import { systemAlertWhenFree } from '../src/platform/systemAlert/whenFree';
import { abortUploadS3, deleteFileS3, uploadFileS3 } from './engine';
import { statusDoc } from './status';
import {
  chargeFileError,
  chargeFileSuccess,
  deleteAllFilesSuccess,
  findDoc,
  getData,
  isRunning,
  keptFiles,
  removeFileSuccess,
  store,
  updateDoc,
  uploadFileError,
  uploadFileSuccess,
} from './store';
import type { DocRecord, IntakeFile } from './types';

export const delay = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

const RETRY_MS = 800;
const INTAKE_FAILED = 'Erro no carregamento do arquivo.';

/** Adds a file to the list and starts its upload. */
export async function chargeFile(file: IntakeFile): Promise<void> {
  if (!file.type) {
    store.dispatch(chargeFileError(INTAKE_FAILED));
    systemAlertWhenFree('Atenção', INTAKE_FAILED);
    return;
  }
  const key = `${random.timeUuid()}.${file.type.split('/').at(-1)}`;
  const doc = { ...file, key, progress: 0, status: statusDoc.inProgress };
  store.dispatch(chargeFileSuccess(doc));
  await send(doc);
}

async function send(doc: DocRecord) {
  const { key, location, status } = doc;
  // The member stopped the file, but it arrived before the transfer was aborted.
  if (location) return void store.dispatch(updateDoc({ key, status: statusDoc.success, retrying: false }));
  if (status === statusDoc.error) store.dispatch(updateDoc({ key, status: statusDoc.inProgress }));
  try {
    const running = await uploadFileS3(doc);
    if (running) store.dispatch(uploadFileSuccess(running));
  } catch {
    store.dispatch(uploadFileError({ key, status: statusDoc.error }));
  }
}

/** Sends a file again. Does nothing if it is already being sent, as after a second tap. */
export async function uploadFile({ key }: Pick<DocRecord, 'key'>): Promise<void> {
  const doc = findDoc(key);
  if (doc && !isRunning(doc)) await send(doc);
}

/** Sends a file again after a pause. During the pause it counts as running, and the member can stop or remove it. */
export async function retryFile({ key }: Pick<DocRecord, 'key'>): Promise<void> {
  const failed = findDoc(key);
  if (!failed || isRunning(failed)) return;
  store.dispatch(updateDoc({ key, retrying: true }));
  await delay(RETRY_MS);
  const doc = findDoc(key);
  if (doc?.retrying) await send(doc);
}

/** A sent file stays in the list until the storage has deleted it; any other file is removed at once. */
export async function removeFile({ key }: Pick<DocRecord, 'key'>): Promise<void> {
  const doc = findDoc(key);
  if (!doc || doc.removing) return;
  // A stopped file may have arrived all the same.
  if (doc.status !== statusDoc.success && !doc.location) {
    abortUploadS3(doc);
    store.dispatch(removeFileSuccess(key));
    return;
  }
  store.dispatch(updateDoc({ key, removing: true }));
  await deleteFileS3({ files: [doc] });
  store.dispatch(updateDoc({ key, removing: false }));
}

/** Empties the list at once, without waiting for the storage to delete the files. */
export async function deleteAllFiles(): Promise<void> {
  const files = keptFiles(getData());
  if (files.length === 0) return;
  abortUploadS3();
  store.dispatch(deleteAllFilesSuccess());
  await deleteFileS3({ files });
}
