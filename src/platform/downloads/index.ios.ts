import { File } from 'expo-file-system';
import { files } from '../files';
import { toAddress, toFileName } from '../files/paths';
import type { Downloads } from './types';

export type { StoragePermission } from './types';

export const downloads: Downloads = {
  requestPermission: async () => 'granted',
  save: async ({ url, fileName }) => {
    const to = `${files.cacheDirectory}/${toFileName(fileName)}`;
    const { status } = await files.download({ url, to });
    if (status >= 400) {
      await files.remove(to);
      throw new Error(`The server answered with status ${status}.`);
    }
    await new File(toAddress(to)).preview();
  },
};
