import { show } from '../../../core/alert';
import { startLoading, stopLoading } from '../../../core/loading/slice';
import { isCallOpen } from '../../../core/navigation/roots';
import { store } from '../../../core/store';
import { files, toFileName } from '../../../platform/files';
import { preview } from '../../../platform/preview';
import { random } from '../../../platform/random';
import { share } from '../../../platform/share';
import {
  download,
  getExtensionFromMimeType,
  getFileNameFromContentDisposition,
  PermissionError,
} from '../../../ui/files';

export interface ArquivoPagina {
  url?: string;
  /** Wins over the address. */
  base64?: string;
  mimeType?: string;
  fileName?: string;
}

const hideLoading = () => store.dispatch(stopLoading());
const inCache = (name: string) => `${files.cacheDirectory}/${toFileName(name)}`;

async function underOverlay(work: () => Promise<void>) {
  store.dispatch(startLoading());
  try {
    await work();
  } catch (error) {
    // A refused permission has its own alert, which can lead to the settings.
    if (error instanceof PermissionError) return;
    show({ title: 'Erro no Download', message: 'Não foi possível baixar o arquivo' });
  } finally {
    hideLoading();
  }
}

/** Saves the file whose address a page sent, or shares the one whose content it sent. */
export const saveFile = ({ url, base64, mimeType, fileName }: ArquivoPagina) =>
  underOverlay(async () => {
    const name = fileName || `file-${Date.now()}.${getExtensionFromMimeType(mimeType)}`;
    if (!base64) {
      if (!url) throw new Error('The message has neither address nor content.');
      return download({ url, fileName: name });
    }
    const path = inCache(name);
    await files.writeBase64(path, base64);
    hideLoading();
    const type = mimeType ?? 'application/octet-stream';
    await share.file({ title: 'Compartilhar Arquivo', address: `file://${path}`, mimeType: type, name });
  });

/** The address's last segment, if it has an extension. */
export function getFileNameFromUrl(url: string): string | undefined {
  const segment = url.split(/[?#]/)[0].split('/').at(-1) ?? '';
  const point = segment.lastIndexOf('.');
  return point > 0 && point < segment.length - 1 ? segment : undefined;
}

/** Shows a file that the web view itself can't. */
export const previewFile = (url: string) =>
  underOverlay(async () => {
    // Its name comes with the answer.
    const unnamed = inCache(random.uuid());
    try {
      const { status, headers } = await files.download({ url, to: unnamed });
      if (status < 200 || status > 299) throw new Error(`The server answered with status ${status}.`);
      const stem = getFileNameFromContentDisposition(headers['content-disposition']) || getFileNameFromUrl(url);
      const path = inCache(`${stem ?? Date.now()}.${getExtensionFromMimeType(headers['content-type'])}`);
      await files.move(unnamed, path);
      // A call may have come during the download.
      if (!isCallOpen()) await preview.open(path);
    } finally {
      await files.remove(unnamed);
    }
  });
