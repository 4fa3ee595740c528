import { clipboard } from '../../platform/clipboard';
import { showToast } from './Toast';

/** Copies a text and says so with its label. */
export async function copyToClipboard(label: string, text: string): Promise<void> {
  await clipboard.copy(text);
  showToast(`${label} copiado`);
}
