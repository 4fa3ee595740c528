import { PermissionsAndroid, Platform } from 'react-native';

/** The messaging library asks nothing here. Before Android 13 only the settings refuse, and only they allow again. */
export async function request(): Promise<boolean> {
  if (Number(Platform.Version) < 33) return false;
  return (await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS')) === 'denied';
}
