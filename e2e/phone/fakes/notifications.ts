import { type Fake, kept } from '../device.ts';
import { androidPermissions } from './permissions.ts';

const status = { notDetermined: -1, denied: 0, authorized: 1 };

const iosPermission = kept(() => ({ status: status.notDetermined }));

export const fake: Fake = (device) => {
  const onAndroid = () =>
    androidPermissions(device).has('android.permission.POST_NOTIFICATIONS') ? status.authorized : status.denied;
  return {
    turbo: {
      NativeRNFBTurboMessaging: {
        hasPermission: async () => (device.os === 'ios' ? iosPermission(device).status : onAndroid()),
        getToken: async () => 'registration-token',
        deleteToken: async () => undefined,
        getAPNSToken: async () => 'DEVICE-TOKEN',
        getInitialNotification: async () => null,
        completeNotificationProcessing: () => undefined,
        signalBackgroundMessageHandlerSet: () => undefined,
        requestPermission: async () => {
          iosPermission(device).status = status.authorized;
          return status.authorized;
        },
      },
    },
  };
};
