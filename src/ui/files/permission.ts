import { type AlertContent, show } from '../../core/alert';
import { downloads, type StoragePermission } from '../../platform/downloads';
import { links } from '../../platform/links';

/** Thrown if the member or the system refuses a permission. */
export class PermissionError extends Error {
  override name = 'PermissionError';
  /** The system's answer. */
  readonly errorType: StoragePermission;

  constructor(message: string, errorType: StoragePermission) {
    super(message);
    this.errorType = errorType;
  }
}

/** Asks for permission to write to the shared storage. Throws if it is refused. */
export async function storagePermission(): Promise<void> {
  const result = await downloads.requestPermission();
  if (result !== 'granted') throw new PermissionError('Permissão negada', result);
}

const semAcesso = 'Não foi possível obter acesso ao armazenamento do dispositivo.';

const recusas: Partial<Record<string, AlertContent>> = {
  denied: { title: 'Atenção', message: semAcesso },
  blocked: {
    title: 'Atenção',
    message: `${semAcesso} Ative a permissão nas configurações`,
    buttons: [{ text: 'configurações', onPress: () => void links.openSettings() }, { text: 'OK' }],
  },
};

/** Shows an alert: an explanation for a refused permission, and `other` for any other failure. */
export const switchError = (errorType: string | undefined, other: { title: string; message: string }): void =>
  show(recusas[errorType ?? ''] ?? other);
