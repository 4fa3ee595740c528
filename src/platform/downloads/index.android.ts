import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { toFileName } from '../files/paths';
import { unlessEnded } from '../files/running';
import { network } from '../network';
import type { Downloads, StoragePermission } from './types';

export type { StoragePermission } from './types';

const version = Number(Platform.Version);

const answers: Record<string, StoragePermission> = { granted: 'granted', never_ask_again: 'blocked' };

export const downloads: Downloads = {
  requestPermission: async () => {
    if (version >= 33) return 'granted';
    const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
    return answers[answer] ?? 'denied';
  },
  save: async ({ url, fileName }) => {
    // Without a connection the download manager would wait, and the screen with it.
    if ((await network.fetch()).isConnected === false) throw new Error('There is no connection.');
    const name = toFileName(fileName);
    // Since Android 10 the system knows the Download folder itself.
    const place =
      version >= 29 ? { storeInDownloads: true } : { path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${name}` };
    const manager = { useDownloadManager: true, notification: true, mediaScannable: true, title: name, ...place };
    const download = BlobUtil.config({ addAndroidDownloads: manager }).fetch('GET', url);
    await unlessEnded(download, () => download.cancel());
  },
};
