import { saveInBrowser } from '../browser/save.web';
import { readFile } from '../files/index.web';
import type { Preview } from './types';

/** Handed to the browser's downloads: shown in a tab, a page's file would run in the application's origin. */
export const preview: Preview = {
  open: async (path) => saveInBrowser(await readFile(path), path.slice(path.lastIndexOf('/') + 1)),
};
