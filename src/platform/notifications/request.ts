import { getMessaging, hasPermission, requestPermission } from '@react-native-firebase/messaging';
import { NotificationPermission } from './types';

/** Gives false if the member had refused before, since iOS asks only once. */
export async function request(): Promise<boolean> {
  const before = await hasPermission(getMessaging());
  await requestPermission(getMessaging());
  return before !== NotificationPermission.denied;
}
