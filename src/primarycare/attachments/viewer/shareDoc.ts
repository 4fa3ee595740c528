import type { Talvez } from '../../../core/types';
import { files, toDataAddress, toFileName } from '../../../platform/files';
import { random } from '../../../platform/random';
import { share } from '../../../platform/share';
import { getExtensionFromMimeType } from '../../../ui/files';
import { falha, type ResultadoCompartilhamento } from '../../../ui/files/shareFile';

interface SharedDoc {
  url?: Talvez<string>;
  fileName?: Talvez<string>;
  base64Data?: Talvez<string>;
  mimeType?: Talvez<string>;
}

/** The local address of the copy, or undefined if the download failed. */
async function downloadDoc(url: string, path: string) {
  const answer = await files.download({ url, to: path }).catch(() => undefined);
  if (answer && answer.status >= 200 && answer.status < 300) return `file://${path}`;
}

/** Fails only if there is no file to share. What the member then does in the share sheet isn't reported. */
export async function shareDoc(
  { url, fileName, base64Data, ...doc }: SharedDoc,
  isStillShown: () => boolean,
): Promise<ResultadoCompartilhamento> {
  const mimeType = doc.mimeType || 'application/octet-stream';
  const name = `${toFileName(String(fileName ?? ''))}.${getExtensionFromMimeType(mimeType)}`;
  const path = `${files.cacheDirectory}/${random.uuid()}`;
  try {
    const address = base64Data ? toDataAddress(mimeType, base64Data) : url && (await downloadDoc(url, path));
    if (!address) return falha;
    // If another document is open by now, the member would take the shared file for that one.
    const file = { address, mimeType, name, title: 'Compartilhar Arquivo' };
    await share.file(file, isStillShown).catch(() => undefined);
    return { status: true };
  } finally {
    await files.remove(path).catch(() => undefined);
  }
}
