import { isCallOpen } from '../../core/navigation/roots';
import { downloads } from '../../platform/downloads';
import { showToast } from '../overlays/Toast';
import { isIOS } from '../theme';
import { PermissionError, storagePermission, switchError } from './permission';

/** Saves an attachment on the device. Its name carries the extension. A failure is shown and then passed on. */
export async function download({ url, fileName }: { url: string; fileName: string }): Promise<void> {
  try {
    await storagePermission();
    await downloads.save({ url, fileName, mayShow: () => !isCallOpen() });
    // iOS shows the file itself.
    if (!isIOS()) showToast('Anexo baixado com sucesso');
  } catch (error) {
    const errorType = error instanceof PermissionError ? error.errorType : undefined;
    switchError(errorType, { title: 'Atenção', message: 'Não foi possível baixar o anexo. Tente novamente' });
    throw error;
  }
}
