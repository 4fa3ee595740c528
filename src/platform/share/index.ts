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

/**
 * Ends once the member has left the application and is back. The return from an earlier sheet may still come, and doesn't
 * count.
 */
const untilBack = () =>
  new Promise<void>((resolve) => {
    let wasAway = false;
    const stop = appState.subscribe((state) => {
      if (state !== 'active') wasAway = true;
      else if (wasAway) {
        stop();
        resolve();
      }
    });
  });

/**
 * Android refuses a sheet while another one is open. It doesn't report the end of one if the call's window below it has
 * closed, but none is open any more once the member is back.
 */
function inTurn(open: () => Promise<void>) {
  if (Platform.OS !== 'android') return open();
  const sheet = lastClosed.then(() => Promise.race([open(), untilBack()]));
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
