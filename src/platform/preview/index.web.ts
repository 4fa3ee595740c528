import { saveInBrowser } from '../browser/save.web';
import { readFile } from '../files/index.web';
import type { Preview } from './types';

/**
 * Downloads the file instead of showing it in a tab, where an HTML file could run scripts in the application's origin.
 */
export const preview: Preview = {
  open: async (path, isStillShown) => {
    if (isStillShown()) saveInBrowser(await readFile(path), path.slice(path.lastIndexOf('/') + 1));
  },
};
