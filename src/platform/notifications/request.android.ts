import { PermissionsAndroid, Platform } from 'react-native';

/** The messaging library asks nothing here. Before Android 13 the system allows notifications unasked. */
export async function request(): Promise<void> {
  if (Number(Platform.Version) >= 33) await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
}
