/*
 * Downloads a document into the cache folder under a name with an extension, and hands a local
 * file to the share sheet. A failed download comes back as `error` and isn't thrown, so callers
 * must look at the result.
 */
import { files, toFileName } from '../../src/platform/files';
import { share } from '../../src/platform/share';
import { isSuccess } from '../client/request';
import { getExtensionFromName, getItemType } from '../helpers';
import { messageOf } from '../helpers/failure';
import type { UploadedDoc } from '../types';

/** The receiver tells a file's kind by its extension. */
export function fileNameOf(doc: UploadedDoc): string {
  const name = toFileName(doc.name ?? '');
  const { extensao } = getItemType(doc);
  // A name without an extension gets the one found for the document: `exame` with `pdf` becomes
  // `exame.pdf`. If none is known either, the name stays bare.
  return getExtensionFromName(name) || !extensao ? name : `${name}.${extensao}`;
}

/** Brings a document into the cache folder. `data` is its local address. */
export async function downloadDoc(
  url: string | undefined,
  fileName: string,
): Promise<{ data?: string; mimeType?: string; error?: unknown }> {
  if (!url) return { error: 'The document has no address.' };
  const to = `${files.cacheDirectory}/${fileName}`;
  try {
    const { status, headers } = await files.download({ url, to });
    if (isSuccess(status)) return { data: `file://${to}`, mimeType: headers['content-type']?.split(';')[0] };
    await files.remove(to);
    return { error: `The download ended with status ${status}.` };
  } catch (failure) {
    return { error: messageOf(failure) };
  }
}

/**
 * An empty type also falls back to the general one for binary data, because of `||`.
 */
export const ShareDoc = ({ url, mimeType }: { url: string; mimeType?: string }) =>
  share.file({ address: url, mimeType: mimeType || 'application/octet-stream' });
