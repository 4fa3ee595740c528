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

/** Deletes the files from the storage and then from the list. Gives false if the storage fails. */
export async function deleteFileS3({ files }: { files: DocRecord[] }): Promise<boolean> {
  const { onDeleteUploadedFile, ...config } = getData();
  const keys = files.map(({ awsFileKey, key }) => awsFileKey || key);
  const result = await getCredencialTemporaria();
  if (!result.status || !(await deleteObjects(result.data, placeOf(config), keys))) return false;
  for (const { key } of files) store.dispatch(removeFileSuccess(key));
  onDeleteUploadedFile?.(files.map(toDeleted));
  return true;
}
