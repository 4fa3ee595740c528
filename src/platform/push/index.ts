import * as Library from '@react-native-firebase/messaging';
import { build } from '../build';
import { fromAndroid, fromIos } from './message';
import type { Push } from './types';

export type { PushMessage } from './types';

const isIos = build.platformName === 'ios';
const translate = isIos ? fromIos : fromAndroid;

export const push: Push = {
  token: async () => {
    const messaging = Library.getMessaging();
    if (isIos) return Library.getAPNSToken(messaging);
    await Library.registerDeviceForRemoteMessages(messaging);
    return Library.getToken(messaging);
  },
  subscribe: ({ onForeground, onBackground, onOpened }) => {
    const messaging = Library.getMessaging();
    Library.setBackgroundMessageHandler(messaging, (message) => onBackground(translate(message)));
    const stopMessages = Library.onMessage(messaging, (message) => onForeground(translate(message)));
    const stopOpened = Library.onNotificationOpenedApp(messaging, (message) => onOpened(translate(message)));
    return () => {
      Library.setBackgroundMessageHandler(messaging, async () => {});
      stopMessages();
      stopOpened();
    };
  },
  initial: async () => {
    const message = await Library.getInitialNotification(Library.getMessaging());
    return message && translate(message);
  },
};
