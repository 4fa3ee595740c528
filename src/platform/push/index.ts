import * as Library from '@react-native-firebase/messaging';
import { build } from '../build';
import { storage } from '../storage';
import { fromAndroid, fromIos } from './message';
import type { Push } from './types';

export type { PushMessage } from './types';

const isIos = build.platformName === 'ios';
const translate = isIos ? fromIos : fromAndroid;

/** Stored while the last member's token still has to be deleted, in case the application ends first. */
const LEFT_TOKEN = '@left_push_token';

async function removeToken() {
  await Library.deleteToken(Library.getMessaging());
  await storage.removeItem(LEFT_TOKEN);
  return true;
}

const finishForgetting = async () => ((await storage.getItem(LEFT_TOKEN)) ? removeToken() : true);

/** Whether the last member's token is gone. */
let forgotten = Promise.resolve(true);

function forgetToken() {
  const marked = storage.setItem(LEFT_TOKEN, 'true').catch(() => undefined);
  forgotten = Promise.all([forgotten, marked])
    .then(removeToken)
    .catch(() => false);
  return forgotten;
}

export const push: Push = {
  token: async () => {
    const messaging = Library.getMessaging();
    if (isIos) return Library.getAPNSToken(messaging);
    // The deletion may have failed without a connection. The old token would bring the last member's messages.
    if (!(await forgotten) && !(await forgetToken())) throw new Error("The last member's push token is still there");
    await Library.registerDeviceForRemoteMessages(messaging);
    return Library.getToken(messaging);
  },
  forgetToken: () => {
    if (!isIos) void forgetToken();
  },
  subscribe: ({ onForeground, onBackground, onOpened }) => {
    if (!isIos) forgotten = finishForgetting().catch(() => false);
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
