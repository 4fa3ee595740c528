export interface ChosenFile {
  name: string;
  content: Blob;
}

interface Wanted {
  accept?: string;
  capture?: string;
}

/** For tests, which have no page: the file choosers that wait for an answer, oldest first. */
export const openChoosers: ((file: ChosenFile | null) => void)[] = [];

/** Opens the browser's own file chooser. Gives null if the person cancels. */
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
