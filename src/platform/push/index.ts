import * as Library from '@react-native-firebase/messaging';
import { build } from '../build';
import { fromAndroid, fromIos } from './message';
import type { Push } from './types';

export type { PushMessage } from './types';

const isIos = build.platformName === 'ios';
const translate = isIos ? fromIos : fromAndroid;

/** Whether the last member's token is gone. */
let forgotten = Promise.resolve(true);

function forgetToken() {
  const remove = () => Library.deleteToken(Library.getMessaging());
  forgotten = forgotten.then(remove).then(
    () => true,
    () => false,
  );
  return forgotten;
}

export const push: Push = {
  token: async () => {
    const messaging = Library.getMessaging();
    if (isIos) return Library.getAPNSToken(messaging);
    // It may have failed for want of a connection.
    if (!(await forgotten)) await forgetToken();
    await Library.registerDeviceForRemoteMessages(messaging);
    return Library.getToken(messaging);
  },
  forgetToken: () => {
    if (!isIos) void forgetToken();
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
