import { PermissionsAndroid, Platform } from 'react-native';
import type { StoragePermission } from './types';

/** A permission that is held already is answered without a question. */
export async function requestStoragePermission(): Promise<StoragePermission> {
  if (Number(Platform.Version) >= 33) return 'granted';
  const answer = await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE');
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
