import { PermissionsAndroid, Platform } from 'react-native';
import type { StoragePermission } from './types';

/** If the application already has the permission, Android doesn't ask the member again. */
export async function requestStoragePermission(): Promise<StoragePermission> {
  if (Number(Platform.Version) >= 33) return 'granted';
  const answer = await PermissionsAndroid.request('android.permission.READ_EXTERNAL_STORAGE');
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
