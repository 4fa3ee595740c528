import BlobUtil from 'react-native-blob-util';
import { files } from '../files';
import { toFileName } from '../files/paths';
import type { Downloads } from './types';

export type { StoragePermission } from './types';

export const downloads: Downloads = {
  requestPermission: async () => 'granted',
  save: async ({ url, fileName }) => {
    const to = `${files.cacheDirectory}/${toFileName(fileName)}`;
    await files.download({ url, to });
    await BlobUtil.ios.openDocument(to);
  },
};
