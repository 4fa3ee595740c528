import { getMessaging, requestPermission } from '@react-native-firebase/messaging';

export async function request(): Promise<void> {
  await requestPermission(getMessaging());
}
