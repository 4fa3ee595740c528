import { File } from 'expo-file-system';
import { files } from '../files';
import { toAddress } from '../files/paths';
import type { Preview } from './types';

let latest: string | undefined;

export const preview: Preview = {
  open: async (path) => {
    const earlier = latest;
    latest = path;
    if (earlier && earlier !== path) await files.remove(earlier).catch(() => undefined);
    await new File(toAddress(path)).preview();
  },
};
