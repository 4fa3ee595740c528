import { useState } from 'react';
import type { Talvez } from '../../core/types';
import { download, getExtensionFromFileName } from '../../ui/files';

export const BAIXANDO_ARQUIVO = 'Baixando arquivo';

export interface PageFile {
  fileName?: string;
  /** Without its point; for a name that has none. */
  ext?: string;
  url?: string;
}

/** Saves the files that a page names. A request without name or address is ignored. */
export function usePageDownload() {
  const [downloading, setDownloading] = useState(false);

  const downloadFile = async (file: Talvez<PageFile>) => {
    const { fileName, ext, url } = file ?? {};
    if (typeof fileName !== 'string' || !url) return;
    const name = getExtensionFromFileName(fileName) || !ext ? fileName : `${fileName}.${ext}`;
    setDownloading(true);
    // `download` tells the member of its failure.
    await download({ url, fileName: name }).catch(() => undefined);
    setDownloading(false);
  };

  return { downloading, downloadFile };
}
