import { downloads } from '../../platform/downloads';
import { showToast } from '../overlays/Toast';
import { isIOS } from '../theme';
import { PermissionError, storagePermission, switchError } from './permission';

/**
 * Saves an attachment on the device. `fileName` includes the extension. A failure is shown, then thrown. iOS opens the
 * file, unless the member looks at something else by then.
 */
export async function download(
  { url, fileName }: { url: string; fileName: string },
  isStillShown: () => boolean,
): Promise<void> {
  try {
    await storagePermission();
    await downloads.save({ url, fileName, mayShow: isStillShown });
    // iOS shows the file itself.
    if (!isIOS()) showToast('Anexo baixado com sucesso');
  } catch (error) {
    const errorType = error instanceof PermissionError ? error.errorType : undefined;
    switchError(errorType, { title: 'Atenção', message: 'Não foi possível baixar o anexo. Tente novamente' });
    throw error;
  }
}
