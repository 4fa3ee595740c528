import { type AlertContent, show } from '../../core/alert';
import { downloads, type StoragePermission } from '../../platform/downloads';
import { links } from '../../platform/links';

/** The person or the system refuses something that an action needs. */
export class PermissionError extends Error {
  override name = 'PermissionError';
  /** What the request for the permission gave. */
  readonly errorType: StoragePermission;

  constructor(message: string, errorType: StoragePermission) {
    super(message);
    this.errorType = errorType;
  }
}

/** Ends once files may be written to the shared storage. */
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

/** Explains a refusal; any other failure is told in the caller's words. */
export const switchError = (errorType: string | undefined, other: { title: string; message: string }): void =>
  show(recusas[errorType ?? ''] ?? other);
