/*
 * Removes files from the storage, then from the store, and then tells the host. A failure in the
 * first step therefore leaves the list as it was and the host uninformed.
 */
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import { getCredencialTemporaria } from '../client';
import { deleteObjects, placeOf } from '../storage';
import { getData, removeFileSuccess, store } from '../store';
import type { DeletedFile, DocRecord } from '../types';

const toDeleted = ({ fileName, key, awsFileKey, location, type, fileSize, ext }: DocRecord): DeletedFile => ({
  fileName,
  fileKey: key,
  awsFileKey,
  url: location,
  mimeType: type,
  size: fileSize,
  ext,
});

/** Deletes the files from the storage and then from the list. If the storage fails they stay, and an alert says so. */
export async function deleteFileS3({ files }: { files: DocRecord[] }): Promise<void> {
  const { onDeleteUploadedFile, ...config } = getData();
  // Has to be the name the object was stored under: `awsFileKey` includes the bucket path, and
  // `key` stands in for records without it.
  const keys = files.map(({ awsFileKey, key }) => awsFileKey || key);
  const result = await getCredencialTemporaria();
  // `||` stops at failed credentials, so `deleteObjects` runs only when there is `result.data`.
  if (!result.status || !(await deleteObjects(result.data, placeOf(config), keys))) {
    systemAlertWhenFree('Atenção', 'Falha ao remover o arquivo. Por favor, tente novamente mais tarde.');
    return;
  }
  for (const { key } of files) store.dispatch(removeFileSuccess(key));
  onDeleteUploadedFile?.(files.map(toDeleted));
}
