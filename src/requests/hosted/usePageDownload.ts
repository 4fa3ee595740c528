import type { Talvez } from '../../core/types';
import { download, withExtension } from '../../ui/files';
import { useStillShown } from '../../ui/hooks/useStillShown';
import { isIOS } from '../../ui/theme';
import { useFileWait } from './useFileWait';

export const BAIXANDO_ARQUIVO = 'Baixando arquivo';

export interface PageFile {
  fileName?: string | number;
  /** The extension without its dot. */
  ext?: string;
  url?: string;
}

/** Saves files for a page. Ignores a request without a name or address. */
export function usePageDownload() {
  const { waiting, waitFor, follow, afterFiles } = useFileWait();
  const remember = useStillShown();

  const save = async (file: Talvez<PageFile>) => {
    const { fileName, ext, url } = file ?? {};
    if (!fileName || !url) return;
    const name = ext ? withExtension(String(fileName), ext) : String(fileName);
    // `download` shows an alert after a failure.
    await waitFor(() => download({ url, fileName: name }, remember())).catch(() => undefined);
  };

  const downloadFile = (file: Talvez<PageFile>) => {
    const saving = save(file);
    // On iOS the file opens over the page. Android's download manager doesn't need the page any more.
    if (isIOS()) follow(saving);
  };

  return { downloading: waiting, downloadFile, follow, afterFiles };
}
