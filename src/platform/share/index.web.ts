import { fromBase64 } from '../browser/base64';
import { ask } from '../browser/dialog';
import { saveInBrowser } from '../browser/save.web';
import { clipboard } from '../clipboard/index.web';
import { readFile } from '../files/index.web';
import { base64Of, isDataAddress } from '../files/paths';
import { nameOf } from './name';
import type { Share, SharedFile } from './types';

const read = async ({ address }: SharedFile) =>
  isDataAddress(address) ? fromBase64(base64Of(address)) : readFile(address);

/**
 * Opens the browser's share sheet. If there is none or it doesn't open, a file is downloaded and a text shown to copy.
 */
export const share: Share = {
  file: async (shared, isStillShown = () => true) => {
    if (!isStillShown()) return;
    const name = nameOf(shared);
    const file = new File([await read(shared)], name, { type: shared.mimeType });
    if (!navigator.canShare?.({ files: [file] })) return saveInBrowser(file, name);
    try {
      await navigator.share({ files: [file] });
    } catch (error) {
      const closed = error instanceof DOMException && error.name === 'AbortError';
      if (!closed) saveInBrowser(file, name);
    }
  },
  text: async ({ message, title }) => {
    if (globalThis.navigator?.canShare?.({ text: message })) return navigator.share({ text: message, title });
    const choice = await ask({
      title: title || 'Compartilhar',
      message,
      options: ['Copiar', 'Fechar'],
      cancelIndex: 1,
    });
    if (choice === 0) await clipboard.copy(message);
  },
  // Nothing to remove: the browser version makes no copy.
  clear: async () => {},
};
