/*
 * Receives push messages in the browser through one socket, which identifies itself with a token
 * kept in `localStorage`. The socket needs both listeners and a token, so `token` and `subscribe`
 * can come in either order: each leads to `connect`. A message then goes to the foreground or the
 * background listener, depending on the application's state. In the background its notification
 * also goes to the tray, and a press there reaches `onOpened`.
 */
import { io, type Socket } from 'socket.io-client';
import { appState } from '../appState/index.web';
import { life } from '../browser/life';
import { playedCallWay } from '../browser/playedCallWay';
import { addToTray, watchTray } from '../browser/tray';
import { build } from '../build/index.web';
import { random } from '../random/index.web';
import { type Delivered, fromAndroid } from './message';
import type { Push, PushListeners } from './types';

export type { PushMessage } from './types';

const TOKEN_KEY = 'push:token';

let listeners: PushListeners | undefined;
let socket: Socket | undefined;

function receive(delivered: Delivered & { androidOnly?: boolean }) {
  if (delivered.androidOnly && playedCallWay() === 'ios') return;
  const message = fromAndroid(delivered);
  if (appState.current() === 'active') return listeners?.onForeground(message);
  // The entry carries the message along, since a press gives back only the entry.
  if (delivered.notification) addToTray({ id: random.uuid(), ...delivered.notification, message });
  return listeners?.onBackground(message);
}

/** The local services simulate the messaging service. An installation without a token can't get messages. */
function connect() {
  const token = localStorage.getItem(TOKEN_KEY);
  // With a socket already there, repeated calls of `token` don't open a second one.
  if (socket || !listeners || !token) return;
  const options = { path: '/push', transports: ['websocket'], auth: { token }, forceNew: true };
  socket = io(build.settings.environments.production.apiHost, options).on('push', receive);
}

export const push: Push = {
  token: async () => {
    const token = localStorage.getItem(TOKEN_KEY) ?? `browser-${random.uuid()}`;
    localStorage.setItem(TOKEN_KEY, token);
    connect();
    return token;
  },
  forgetToken: () => {
    // Once this is gone, `connect` does nothing until `token` has stored a new one.
    localStorage.removeItem(TOKEN_KEY);
    socket?.close();
    socket = undefined;
  },
  subscribe: (given) => {
    listeners = given;
    // Later, so that the first screen doesn't wait for the socket's library to load.
    const later = setTimeout(connect, 200);
    const stopTray = watchTray(({ type, entry }) => type === 'press' && entry.message && given.onOpened(entry.message));
    return () => {
      clearTimeout(later);
      stopTray();
      socket?.close();
      socket = listeners = undefined;
    };
  },
  initial: async () => life.launch?.entry.message ?? null,
};
