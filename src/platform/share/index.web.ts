import { fromBase64 } from '../browser/base64';
import { saveInBrowser } from '../browser/save.web';
import { readFile } from '../files/index.web';
import { base64Of, isDataAddress, nameOf } from './name';
import type { Share, SharedFile } from './types';

const read = async ({ address }: SharedFile) =>
  isDataAddress(address) ? fromBase64(base64Of(address)) : readFile(address);

/** The browser's share sheet where it has one and lets us open it, else a download. */
export const share: Share = {
  file: async (shared) => {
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
  // The browser hands the file over without a copy of ours.
  clear: async () => {},
};
