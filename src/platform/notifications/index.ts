import { getMessaging, hasPermission } from '@react-native-firebase/messaging';
import { request } from './request';
import { NotificationPermission, type Notifications } from './types';

export { NotificationPermission } from './types';

async function permission(): Promise<NotificationPermission> {
  const status = await hasPermission(getMessaging());
  // Provisional and temporary permissions, which are above it, let notifications through too.
  if (status >= NotificationPermission.authorized) return NotificationPermission.authorized;
  return status === NotificationPermission.denied
    ? NotificationPermission.denied
    : NotificationPermission.notDetermined;
}

export const notifications: Notifications = {
  permission,
  requestPermission: async () => {
    await request();
    return permission();
  },
};
