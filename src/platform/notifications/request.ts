import { getMessaging, requestPermission } from '@react-native-firebase/messaging';

export const request = async (): Promise<void> => {
  await requestPermission(getMessaging());
};
