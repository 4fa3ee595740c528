import { files, readFile } from '../files/index.web';
import { toPath } from '../files/paths';
import { cacheNameOf, isWebAddress } from './cacheName';

const isDocument = async (file: Blob) => (await file.slice(0, 5).text()) === '%PDF-';

/** Brings the document into a local file, once for each address. */
async function toFile(uri: string): Promise<string> {
  if (uri.startsWith('data:')) {
    const path = `${files.cacheDirectory}/documento.pdf`;
    await files.writeBase64(path, uri.slice(uri.indexOf(',') + 1));
    return path;
  }
  if (!isWebAddress(uri)) return toPath(uri);
  const path = `${files.cacheDirectory}/${cacheNameOf(uri)}`;
  if (!(await files.exists(path))) await files.download({ url: uri, to: path });
  return path;
}

export async function readDocument(uri: string): Promise<{ filePath: string; content: ArrayBuffer }> {
  const filePath = await toFile(uri);
  const file = await readFile(filePath);
  if (await isDocument(file)) return { filePath, content: await file.arrayBuffer() };
  await files.remove(filePath);
  throw new Error('The answer is no document.');
}
