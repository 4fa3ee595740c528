import { shareAsync } from 'expo-sharing';
import { Share as SystemShare } from 'react-native';
import { files } from '../files';
import { base64Of, isDataAddress, toAddress } from '../files/paths';
import { nameOf } from './name';
import type { Share } from './types';

const folder = `${files.cacheDirectory}/share`;

export const share: Share = {
  file: async (file) => {
    // Android closes the sheet before the chosen application has read the file. So that application gets a copy, which
    // stays until the next file is shared.
    await files.remove(folder);
    await files.makeDirectory(folder);
    const copy = `${folder}/${nameOf(file)}`;
    if (isDataAddress(file.address)) await files.writeBase64(copy, base64Of(file.address));
    else await files.copy(file.address, copy);
    await shareAsync(toAddress(copy), { mimeType: file.mimeType, dialogTitle: file.title });
  },
  text: async (content) => void (await SystemShare.share(content)),
  clear: () => files.remove(folder),
};
