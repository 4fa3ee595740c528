import { shareAsync } from 'expo-sharing';
import { Platform, Share as SystemShare } from 'react-native';
import { appState } from '../appState';
import { files } from '../files';
import { isDataAddress, toAddress } from '../files/paths';
import { random } from '../random';
import { nameOf } from './name';
import type { Share, SharedFile } from './types';

const folder = `${files.cacheDirectory}/share`;
let openSheets = 0;
let lastClosed = Promise.resolve();

// Android doesn't report the end of a sheet if the call's window below it has closed. But no sheet is open any more once
// the member is back.
appState.subscribe((state) => {
  if (state === 'active') lastClosed = Promise.resolve();
});

/** Android refuses a sheet while another one is open. */
function inTurn(open: () => Promise<void>) {
  if (Platform.OS !== 'android') return open();
  const sheet = lastClosed.then(open);
  lastClosed = sheet.catch(() => undefined);
  return sheet;
}

async function copyFile(file: SharedFile) {
  // Android closes the sheet before the chosen application has read the file. So that application gets a copy, which
  // stays until the next file is shared. If a page shares several files at once, all of them stay, even with one name.
  if (openSheets === 1) await files.remove(folder);
  const own = `${folder}/${random.uuid()}`;
  await files.makeDirectory(own);
  const copy = `${own}/${nameOf(file)}`;
  if (isDataAddress(file.address)) await files.writeBase64(copy, file.address);
  else await files.copy(file.address, copy);
  return toAddress(copy);
}

async function openSheet(file: SharedFile, isStillShown: () => boolean) {
  const address = await copyFile(file);
  await inTurn(async () => {
    if (isStillShown()) await shareAsync(address, { mimeType: file.mimeType, dialogTitle: file.title });
  });
}

export const share: Share = {
  file: async (file, isStillShown = () => true) => {
    openSheets += 1;
    await openSheet(file, isStillShown).finally(() => {
      openSheets -= 1;
    });
  },
  text: async (content) => void (await SystemShare.share(content)),
  clear: () => files.remove(folder),
};
