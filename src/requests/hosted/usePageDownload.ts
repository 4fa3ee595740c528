import type { Talvez } from '../../core/types';
import { download, getExtensionFromFileName } from '../../ui/files';
import { useStillShown } from '../../ui/hooks/useStillShown';
import { useFileWait } from './useFileWait';

export const BAIXANDO_ARQUIVO = 'Baixando arquivo';

export interface PageFile {
  fileName?: string;
  /** The extension without its dot, for a name that has none. */
  ext?: string;
  url?: string;
}

/** Saves the files that a page names. A request without name or address is ignored. */
export function usePageDownload() {
  const { waiting, waitFor } = useFileWait();
  const remember = useStillShown();

  const downloadFile = async (file: Talvez<PageFile>) => {
    const { fileName, ext, url } = file ?? {};
    if (typeof fileName !== 'string' || !url) return;
    const name = getExtensionFromFileName(fileName) || !ext ? fileName : `${fileName}.${ext}`;
    // `download` tells the member of its failure.
    await waitFor(() => download({ url, fileName: name }, remember())).catch(() => undefined);
  };

  return { downloading: waiting, downloadFile };
}
