import { statusDoc } from '../status';
import { getData } from '../store';
import type { DocRecord, UploadedDoc } from '../types';

/** One whose deletion is under way is as good as gone: a host must not keep it. */
export const sentFiles = () =>
  getData().docs.filter(({ status, removing }) => status === statusDoc.success && !removing);

export const toUploadedDoc = ({ key, awsFileKey, location, type, fileSize, fileName }: DocRecord): UploadedDoc => ({
  nameKey: key,
  awsFileKey,
  url: location,
  mimeType: type,
  size: fileSize,
  name: fileName || key,
});

/** The sent files as the viewer takes them: only a signed address opens. */
export const docsHandled = () => sentFiles().map((file) => ({ ...toUploadedDoc(file), url: file.signedURL }));
