import { fileInfo } from '../../src/platform/fileInfo';
import { files } from '../../src/platform/files';
import { pickers } from '../../src/platform/pickers';
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import { validate } from '../helpers';
import { statusDoc } from '../status';
import { findDoc, removeFileSuccess, store, updateDoc } from '../store';
import type { DocRecord, UploadFileInfo } from '../types';
import { failAs } from './checks';

/** False once the file was removed or stopped. */
export function isWanted(key: string) {
  const doc = findDoc(key);
  return doc !== undefined && doc.status !== statusDoc.error;
}

/** The source may have given no size, or a wrong one. */
function refuseIfTooLarge(doc: DocRecord, fileSize: number) {
  const refusal = validate({ ...doc, fileSize }, doc.limits);
  if (!refusal) return false;
  store.dispatch(removeFileSuccess(doc.key));
  systemAlertWhenFree('Atenção', refusal, [{ text: 'OK' }]);
  return true;
}

/**
 * Copies a file that is still at its source, perhaps online. Gives nothing if the member no longer wants it then, or if
 * another copy was faster: a panel that was covered for a while begins anew.
 */
export async function receive(file: UploadFileInfo): Promise<UploadFileInfo | undefined> {
  const { fileKey: key, uri: source = '' } = file;
  const uri = await pickers.copyOf(source).catch(failAs(statusDoc.fileNotFoundError));
  if (uri === source) return file;
  const size = await fileInfo.size(uri);
  const doc = findDoc(key);
  const isAwaited = isWanted(key) && doc?.uri === source;
  if (isAwaited && !refuseIfTooLarge(doc, size)) {
    store.dispatch(updateDoc({ key, uri, fileSize: size }));
    return { ...file, uri, size };
  }
  await files.remove(uri);
  return undefined;
}
