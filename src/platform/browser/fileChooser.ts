export interface ChosenFile {
  name: string;
  content: Blob;
}

interface Wanted {
  accept?: string;
  capture?: string;
}

/** The choosers that wait for an answer in tests, which have no page. The oldest is first. */
export const openChoosers: ((file: ChosenFile | null) => void)[] = [];

/** The browser's own choice of one file; nothing when it is cancelled. */
export const chooseFile = (wanted: Wanted): Promise<ChosenFile | null> =>
  new Promise((resolve) => {
    if (!globalThis.document) {
      openChoosers.push(resolve);
      return;
    }
    const input = Object.assign(document.createElement('input'), { type: 'file', hidden: true }, wanted);
    const end = () => {
      const file = input.files?.[0];
      input.remove();
      resolve(file ? { name: file.name, content: file } : null);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });
