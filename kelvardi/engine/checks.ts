import { type Digests, fileInfo } from '../../src/platform/fileInfo';
import { messageOf } from '../client/request';
import { type StatusDoc, statusDoc } from '../status';
import type { Head } from '../storage';
import type { UploadFileInfo } from '../types';

/** Thrown to end an upload; the file gets this status. */
export class UploadFailure extends Error {
  readonly status: StatusDoc;
  /** For the log. */
  readonly details: unknown;

  constructor(status: StatusDoc, details: unknown) {
    super('The upload failed.');
    this.status = status;
    this.details = details;
  }
}

/** For `catch`: ends the upload with this status. */
export const failAs = (status: StatusDoc) => (failure: unknown) => {
  throw new UploadFailure(status, messageOf(failure));
};

/** What is wrong with the size that the picker reported, if anything. */
function verifyLocalSizes({ size = Number.NaN }: UploadFileInfo, bytes: number) {
  if (!Number.isFinite(size) || size < 0) return 'Tamanho inválido';
  if (bytes === 0) return 'Conversão para bytes resultou em 0 bytes';
  if (size !== bytes) return 'Tamanho do arquivo não corresponde ao tamanho do buffer';
  return undefined;
}

/** The digests of a file, once its size has been checked. */
export async function localChecksums(file: UploadFileInfo): Promise<Digests> {
  const path = file.uri ?? '';
  const fault = verifyLocalSizes(file, await fileInfo.size(path).catch(failAs(statusDoc.fileNotFoundError)));
  if (fault) throw new UploadFailure(statusDoc.fileSizeLocalError, fault);
  return fileInfo.digests(path).catch(failAs(statusDoc.checksumError));
}

const cleanEtag = (tag = '') => tag.replaceAll('"', '');

/** An object's ETag is its MD5 only if it was stored in one piece. */
const isSinglePartETag = (tag: string) => /^[\da-f]{32}$/i.test(tag);

/** Describes how the stored object differs from the file; undefined if they are the same. */
export function verifyRemoteSizes({ size }: UploadFileInfo, head: Head, { md5, sha256 }: Digests) {
  const { ETag, ContentLength = 0, sha256: stored = '' } = head;
  const tag = cleanEtag(ETag);
  if (isSinglePartETag(tag) && tag !== md5) return `md5 divergente no S3: local=${md5}, s3=${tag}`;
  if (ContentLength !== size) return `Tamanho divergente no S3: local=${size}, s3=${ContentLength}`;
  if (stored !== sha256) return `Sha256 divergente no S3: local=${sha256}, s3=${stored}`;
  return undefined;
}
