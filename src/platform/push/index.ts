import * as Library from '@react-native-firebase/messaging';
import { build } from '../build';
import { storage } from '../storage';
import { type Delivered, fromAndroid, fromIos } from './message';
import type { Push, PushMessage } from './types';

export type { PushMessage } from './types';

const isIos = build.platformName === 'ios';
const translate = isIos ? fromIos : fromAndroid;

/** Set until the last member's token is deleted, so that the next start goes on with it if the application closes. */
const LEFT_TOKEN = '@left_push_token';

async function removeToken() {
  await Library.deleteToken(Library.getMessaging());
  await storage.removeItem(LEFT_TOKEN);
  return true;
}

const isLeft = async () => Boolean(await storage.getItem(LEFT_TOKEN));

const finishForgetting = async () => ((await isLeft()) ? removeToken() : true);

/** Whether the last member's token is deleted. */
let forgotten = Promise.resolve(true);

function forgetToken() {
  const marked = storage.setItem(LEFT_TOKEN, 'true').catch(() => undefined);
  forgotten = Promise.all([forgotten, marked])
    .then(removeToken)
    .catch(() => false);
}

/** Without a connection the deletion fails. Each call tries it again. */
function untilForgotten() {
  forgotten = forgotten.then((isGone) => isGone || removeToken()).catch(() => false);
  return forgotten;
}

/** Drops messages that still arrive for the last member's token. */
const unlessLeft = (hear: (message: PushMessage) => Promise<void>) => async (message: Delivered) => {
  if (await isLeft().catch(() => false)) await untilForgotten();
  else await hear(translate(message));
};

export const push: Push = {
  token: async () => {
    const messaging = Library.getMessaging();
    if (isIos) return Library.getAPNSToken(messaging);
    // Registering with the last member's token would bring that member's messages.
    if (!(await untilForgotten())) throw new Error("The last member's push token is still there");
    await Library.registerDeviceForRemoteMessages(messaging);
    return Library.getToken(messaging);
  },
  forgetToken: () => {
    if (!isIos) void forgetToken();
  },
  subscribe: ({ onForeground, onBackground, onOpened, onNewToken }) => {
    if (!isIos) forgotten = finishForgetting().catch(() => false);
    const messaging = Library.getMessaging();
    Library.setBackgroundMessageHandler(messaging, unlessLeft(onBackground));
    const stopMessages = Library.onMessage(messaging, unlessLeft(onForeground));
    const stopOpened = Library.onNotificationOpenedApp(messaging, (message) => onOpened(translate(message)));
    const stopTokens = Library.onTokenRefresh(messaging, onNewToken);
    return () => {
      Library.setBackgroundMessageHandler(messaging, async () => {});
      stopMessages();
      stopOpened();
      stopTokens();
    };
  },
  initial: async () => {
    const message = await Library.getInitialNotification(Library.getMessaging());
    return message && translate(message);
  },
};
