import type { Talvez } from '../../../core/types';
import { files, toFileName } from '../../../platform/files';
import { share } from '../../../platform/share';
import type { SharedFile } from '../../../platform/share/types';
import { getExtensionFromMimeType } from '../../../ui/files';
import { falha, type ResultadoCompartilhamento } from '../../../ui/files/shareFile';
import { toDataAddress } from './documento';

interface SharedDoc {
  url?: Talvez<string>;
  fileName?: Talvez<string>;
  base64Data?: Talvez<string>;
  mimeType?: Talvez<string>;
}

type Naming = Pick<SharedFile, 'mimeType' | 'name'>;

async function openSheet(address: string, naming: Naming): Promise<ResultadoCompartilhamento> {
  await share.file({ address, ...naming, title: 'Compartilhar Arquivo' }).catch(() => undefined);
  return { status: true };
}

const shareBase64File = (base64: string, naming: Naming) => openSheet(toDataAddress(naming.mimeType, base64), naming);

/** The local address of the copy, or undefined if the download failed. */
async function downloadDoc(url: string, name: string) {
  const path = `${files.cacheDirectory}/${name}`;
  const answer = await files.download({ url, to: path }).catch(() => undefined);
  if (answer && answer.status >= 200 && answer.status < 300) return `file://${path}`;
  await files.remove(path).catch(() => undefined);
}

/** Fails only if there is no file to share. What the member then does in the share sheet isn't reported. */
export async function shareDoc(
  { url, fileName, base64Data, ...doc }: SharedDoc,
  isStillShown: () => boolean,
): Promise<ResultadoCompartilhamento> {
  const mimeType = doc.mimeType || 'application/octet-stream';
  const name = `${toFileName(fileName ?? '')}.${getExtensionFromMimeType(mimeType)}`;
  if (base64Data) return shareBase64File(base64Data, { mimeType, name });
  const address = url && (await downloadDoc(url, name));
  if (!address) return falha;
  // If another document is open by now, the member would take the shared file for that one.
  return isStillShown() ? openSheet(address, { mimeType, name }) : { status: true };
}
