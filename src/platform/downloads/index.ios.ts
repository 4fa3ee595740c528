import { files } from '../files';
import { toFileName } from '../files/paths';
import { preview } from '../preview';
import type { Downloads } from './types';

export type { StoragePermission } from './types';

export const downloads: Downloads = {
  requestPermission: async () => 'granted',
  save: async ({ url, fileName, mayShow }) => {
    const to = `${files.cacheDirectory}/${toFileName(fileName)}`;
    const { status } = await files.download({ url, to });
    if (status >= 400) {
      await files.remove(to);
      throw new Error(`The server answered with status ${status}.`);
    }
    await preview.open(to, mayShow);
  },
};
