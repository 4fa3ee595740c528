import { getExtensionFromName } from '../../../../kelvardi/helpers';
import { show } from '../../../core/alert';
import { files, toFileName } from '../../../platform/files';
import { preview } from '../../../platform/preview';
import { random } from '../../../platform/random';
import { share } from '../../../platform/share';
import {
  download,
  getExtensionFromContentDisposition,
  getExtensionFromFileName,
  getExtensionFromMimeType,
  getFileNameFromContentDisposition,
  PermissionError,
  withExtension,
} from '../../../ui/files';
import { useStillShown } from '../../../ui/hooks';
import { useVeil } from '../../../ui/overlays';
import { useFileWait } from '../../hosted/useFileWait';

export interface ArquivoPagina {
  url?: string | null;
  /** If `url` is given too, this is used. */
  base64?: string;
  mimeType?: string;
  fileName?: string | number;
}

const inCache = (name: string) => `${files.cacheDirectory}/${toFileName(name)}`;

/** The address's last segment, if it has an extension. */
export function getFileNameFromUrl(url: string): string | undefined {
  const segment = url.split(/[?#]/)[0].split('/').at(-1) ?? '';
  const point = segment.lastIndexOf('.');
  return point > 0 && point < segment.length - 1 ? segment : undefined;
}

const getExtensionFromUrl = (url?: string | null) => getExtensionFromFileName(getFileNameFromUrl(url ?? '') ?? '');

/** Undefined for a type that says nothing of the kind of file, such as "application/octet-stream". */
function extensionOf(mimeType?: string) {
  const extension = getExtensionFromMimeType(mimeType?.split(';')[0].trim().toLowerCase());
  return extension === 'bin' ? undefined : extension;
}

function nameOf(url: string, headers: Record<string, string>) {
  const header = headers['content-disposition'];
  const name = getFileNameFromContentDisposition(header) || getFileNameFromUrl(url) || String(Date.now());
  const extension = extensionOf(headers['content-type']);
  if (extension) return `${name}.${extension}`;
  return withExtension(name, getExtensionFromContentDisposition(header) || getExtensionFromUrl(url) || 'bin');
}

/** Writes the content under a temporary name, because a page may share two files with the same one. */
async function writeFile(base64: string) {
  const path = inCache(random.uuid());
  await files.writeBase64(path, base64);
  return path;
}

/** Downloads a file under a temporary name, because the answer may contain the real one. */
async function fetchFile(url: string) {
  const unnamed = inCache(random.uuid());
  try {
    const { status, headers } = await files.download({ url, to: unnamed });
    if (status < 200 || status > 299) throw new Error(`The server answered with status ${status}.`);
    const path = inCache(nameOf(url, headers));
    await files.move(unnamed, path);
    return path;
  } finally {
    await files.remove(unnamed);
  }
}

async function tellFailure(work: Promise<unknown>) {
  try {
    await work;
  } catch (error) {
    // A refused permission already has its own alert, with a button to the settings.
    if (error instanceof PermissionError) return;
    show({ title: 'Erro no Download', message: 'Não foi possível baixar o arquivo' });
  }
}

/**
 * Saves and shows files for an operator's page, under the loading veil. No file opens after the member has left the
 * page.
 */
export function usePageFiles() {
  const { waiting, waitFor, follow, afterFiles } = useFileWait();
  const remember = useStillShown();
  useVeil(waiting);

  async function save({ url, base64, mimeType, fileName }: ArquivoPagina) {
    const isStillShown = remember();
    const extension = extensionOf(mimeType) || getExtensionFromUrl(url) || 'bin';
    const name = String(fileName || `file-${Date.now()}.${extension}`);
    if (!base64) {
      if (!url) throw new Error('The message has neither address nor content.');
      // iOS opens no file without an extension. A point alone proves none: "Guia 10.12.2026".
      const complete = getExtensionFromName(name) ? name : `${name}.${extension}`;
      return waitFor(() => download({ url, fileName: complete }, isStillShown));
    }
    const path = await waitFor(() => writeFile(base64));
    const file = { address: `file://${path}`, mimeType: mimeType ?? 'application/octet-stream', name };
    try {
      await share.file({ title: 'Compartilhar Arquivo', ...file }, isStillShown);
    } finally {
      await files.remove(path).catch(() => undefined);
    }
  }

  async function open(url: string) {
    const isStillShown = remember();
    const path = await waitFor(() => fetchFile(url));
    await preview.open(path, isStillShown);
  }

  return {
    /** Saves a file from its address, or shares one whose content the page sent. */
    saveFile: (file: ArquivoPagina) => follow(tellFailure(save(file))),
    /** Shows a file that the web view can't display. */
    previewFile: (url: string) => follow(tellFailure(open(url))),
    afterFiles,
  };
}
