import { File } from 'expo-file-system';
import { files } from '../files';
import { toAddress } from '../files/paths';
import type { Preview } from './types';

const opened = new Set<string>();

export const preview: Preview = {
  open: async (path) => {
    opened.add(path);
    await new File(toAddress(path)).preview();
    // Not before, because the phone refuses a preview while another one is still open and reads its file.
    const earlier = [...opened].filter((other) => other !== path);
    for (const other of earlier) opened.delete(other);
    await Promise.all(earlier.map((other) => files.remove(other).catch(() => undefined)));
  },
};
