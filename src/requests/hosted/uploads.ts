import axios from 'axios';
import type { DocumentsManagerProps } from '../../../kelvardi';
import { store } from '../../core/store';
import { forgetUploads, reportUpload } from './worker';

type Headers = Record<string, string | undefined>;

/** Where the files of a page's conversation go. */
export const toAwsS3Config = (s3Bucket?: string, s3BucketPath?: string, s3Regiao?: string) => ({
  s3Bucket,
  s3BucketPath,
  s3Regiao,
  s3UploadParams: { ContentDisposition: 'attachment;' },
});

/** Posts to an address that a page gave, so without the member's token. The answer is ignored. */
export function sendNotice(url: string | undefined, body: object, headers?: Headers) {
  if (url) axios.post(url, body, { headers }).catch(() => undefined);
}

/**
 * Callbacks for the upload panel that notify a page's service of each file. Each notice includes `conversation`. That of
 * an upload's end is repeated until the service answers or the file is deleted.
 */
export const uploadNotices = (
  url: string | undefined,
  conversation: object,
  headers?: Headers,
): Required<Pick<DocumentsManagerProps, 'onStartUploadFile' | 'onEndUploadFile' | 'onDeleteUploadedFile'>> => ({
  onStartUploadFile: ({ awsFileKey }) => sendNotice(url, { fileKey: awsFileKey, ...conversation }, headers),
  onEndUploadFile: ({ awsFileKey, fileName, size, ext }) => {
    const body = { fileKey: awsFileKey, name: fileName, size, ext, ...conversation };
    if (url) store.dispatch(reportUpload({ url, body, headers }));
  },
  onDeleteUploadedFile: (deleted) => void store.dispatch(forgetUploads(deleted.map(({ awsFileKey }) => awsFileKey))),
});
