import { downloads } from '../../platform/downloads';
import { showToast } from '../overlays/Toast';
import { isIOS } from '../theme';
import { PermissionError, storagePermission, switchError } from './permission';

/**
 * Saves an attachment on the phone. `fileName` includes the extension. After a failure shows an alert, then throws. On
 * iOS the file opens, unless the member has left the screen.
 */
export async function download(
  { url, fileName }: { url: string; fileName: string },
  isStillShown: () => boolean,
): Promise<void> {
  try {
    await storagePermission();
    await downloads.save({ url, fileName, mayShow: isStillShown });
    // On iOS the file has opened, so no message is needed.
    if (!isIOS()) showToast('Anexo baixado com sucesso');
  } catch (error) {
    const errorType = error instanceof PermissionError ? error.errorType : undefined;
    switchError(errorType, { title: 'Atenção', message: 'Não foi possível baixar o anexo. Tente novamente' });
    throw error;
  }
}
