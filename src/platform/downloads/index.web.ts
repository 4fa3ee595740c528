import axios from 'axios';
import { saveInBrowser } from '../browser/save.web';
import { toFileName } from '../files/paths';
import type { Downloads } from './types';

export type { StoragePermission } from './types';

export const downloads: Downloads = {
  requestPermission: async () => 'granted',
  save: async ({ url, fileName }) => {
    const { data } = await axios.get<Blob>(url, { responseType: 'blob' });
    saveInBrowser(data, toFileName(fileName));
  },
};
