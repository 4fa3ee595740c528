import { PermissionsAndroid, Platform } from 'react-native';

/**
 * Gives whether the system would ask again. Before Android 13 it never asks: members refuse and allow notifications in
 * its settings. The messaging library doesn't ask on Android either.
 */
export async function request(): Promise<boolean> {
  if (Number(Platform.Version) < 33) return false;
  return (await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS')) === 'denied';
}
