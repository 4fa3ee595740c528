import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil, { type FetchBlobResponse, type StatefulPromise } from 'react-native-blob-util';
import { toFileName } from '../files/paths';
import { unlessEnded } from '../files/running';
import { toSecure } from '../http/toSecure';
import { network } from '../network';
import type { Downloads, StoragePermission } from './types';

export type { StoragePermission } from './types';

const version = Number(Platform.Version);

const answers: Record<string, StoragePermission> = { granted: 'granted', never_ask_again: 'blocked' };

/** After a failure of the server the manager silently tries again, for up to a quarter of an hour. */
const PATIENCE_MS = 60_000;

/** The manager reports several times a second, also while nothing arrives. If it begins anew, it counts from 0 again. */
function cancelWhenIdle(download: StatefulPromise<FetchBlobResponse>) {
  let latest = { bytes: 0, at: Date.now() };
  download.progress((bytes) => {
    if (bytes !== latest.bytes) latest = { bytes, at: Date.now() };
    if (Date.now() - latest.at >= PATIENCE_MS) download.cancel();
  });
}

export const downloads: Downloads = {
  requestPermission: async () => {
    if (version >= 33) return 'granted';
    const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
    return answers[answer] ?? 'denied';
  },
  save: async ({ url, fileName }) => {
    const address = toSecure(url);
    // Any other address would end the application.
    if (!/^https?:/.test(address)) throw new Error('The download manager does not take this address.');
    // Without a connection the download manager would wait, and the screen with it.
    if ((await network.fetch()).isConnected === false) throw new Error('There is no connection.');
    const name = toFileName(fileName);
    // Since Android 10 the system knows the Download folder itself.
    const place =
      version >= 29 ? { storeInDownloads: true } : { path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${name}` };
    const manager = { useDownloadManager: true, notification: true, mediaScannable: true, title: name, ...place };
    const download = BlobUtil.config({ addAndroidDownloads: manager }).fetch('GET', address);
    cancelWhenIdle(download);
    await unlessEnded(download, () => download.cancel());
  },
};
