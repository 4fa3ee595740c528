import { shareAsync } from 'expo-sharing';
import { Share as SystemShare } from 'react-native';
import { files } from '../files';
import { base64Of, isDataAddress, toAddress } from '../files/paths';
import { nameOf } from './name';
import type { Share, SharedFile } from './types';

const folder = `${files.cacheDirectory}/share`;
let openSheets = 0;

async function openSheet(file: SharedFile) {
  // Android closes the sheet before the chosen application has read the file. So that application gets a copy, which
  // stays until the next file is shared. If a page shares several files at once, those of the open sheets stay too.
  if (openSheets === 1) await files.remove(folder);
  await files.makeDirectory(folder);
  const copy = `${folder}/${nameOf(file)}`;
  if (isDataAddress(file.address)) await files.writeBase64(copy, base64Of(file.address));
  else await files.copy(file.address, copy);
  await shareAsync(toAddress(copy), { mimeType: file.mimeType, dialogTitle: file.title });
}

export const share: Share = {
  file: async (file) => {
    openSheets += 1;
    await openSheet(file).finally(() => {
      openSheets -= 1;
    });
  },
  text: async (content) => void (await SystemShare.share(content)),
  clear: () => files.remove(folder),
};
