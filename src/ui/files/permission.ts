import { type AlertContent, show } from '../../core/alert';
import { downloads, type StoragePermission } from '../../platform/downloads';
import { links } from '../../platform/links';

/** The member or the system has refused a permission that an action needs. */
export class PermissionError extends Error {
  override name = 'PermissionError';
  /** The answer to the request for the permission. */
  readonly errorType: StoragePermission;

  constructor(message: string, errorType: StoragePermission) {
    super(message);
    this.errorType = errorType;
  }
}

/** Asks for the right to write files to the shared storage, and throws if it is refused. */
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

/** Explains a refusal; for any other failure it shows the caller's text. */
export const switchError = (errorType: string | undefined, other: { title: string; message: string }): void =>
  show(recusas[errorType ?? ''] ?? other);
