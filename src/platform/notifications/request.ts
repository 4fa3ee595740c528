import { getMessaging, hasPermission, requestPermission } from '@react-native-firebase/messaging';
import { NotificationPermission } from './types';

/** Says whether the system would ask again after a refusal. iOS asks only once. */
export async function request(): Promise<boolean> {
  const before = await hasPermission(getMessaging());
  await requestPermission(getMessaging());
  return before !== NotificationPermission.denied;
}
