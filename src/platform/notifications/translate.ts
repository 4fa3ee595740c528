import {
  AndroidCategory,
  type AndroidChannel,
  AndroidImportance,
  AndroidStyle,
  AndroidVisibility,
  type EventDetail,
  type Notification,
  type NotificationAndroid,
  type NotificationPressAction,
} from 'react-native-notify-kit';
import { build } from '../build';
import type { AndroidActivity, Channel, LocalNotification, NotificationDetail, PressAction } from './types';

/** In `data` the library refuses booleans, lists and empty values, so the whole record travels as one text. */
const PACKED = 'packedData';

const activities: Record<AndroidActivity, string> = {
  main: `${build.bundleId}.MainActivity`,
  incomingCall: `${build.bundleId}.IncomingCallActivity`,
};

/** Android reads the texts of notifications as HTML. */
const asHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('\n', '<br>');

const toText = (text?: string) => (text && build.platformName === 'android' ? asHtml(text) : text);

const toPressAction = ({ id, launchActivity }: PressAction): NotificationPressAction => ({
  id,
  launchActivity: launchActivity && activities[launchActivity],
});

const toRinging = (ringing: NonNullable<LocalNotification['ringing']>): NotificationAndroid => ({
  category: AndroidCategory.CALL,
  autoCancel: false,
  timeoutAfter: ringing.timeoutAfter,
  sound: ringing.sound,
  loopSound: true,
  visibility: AndroidVisibility.PUBLIC,
  importance: AndroidImportance.HIGH,
  lightUpScreen: true,
  fullScreenAction: ringing.fullScreenAction && toPressAction(ringing.fullScreenAction),
  actions: ringing.actions.map(({ title, color, pressAction }) => ({
    title: `<p style="color: ${color};"><b>${asHtml(title)}</b></p>`,
    pressAction: toPressAction(pressAction),
  })),
});

export const toNotification = ({ id, title, body, data, ...android }: LocalNotification): Notification => ({
  ...(id && { id }),
  title: toText(title),
  body: toText(body),
  data: { [PACKED]: JSON.stringify(data ?? null) },
  android: {
    channelId: android.channelId,
    smallIcon: 'notification_icon',
    pressAction: toPressAction(android.pressAction),
    // Without this style Android cuts a text to one line. The library refuses it for an empty text.
    style: body ? { type: AndroidStyle.BIGTEXT, text: asHtml(body) } : undefined,
    ...(android.ringing && toRinging(android.ringing)),
  },
});

export const toChannel = ({ id, name, ringing }: Channel): AndroidChannel => ({
  id,
  name,
  lights: true,
  vibration: true,
  importance: AndroidImportance.HIGH,
  // Without this the library makes the channel a silent one.
  sound: 'default',
  ...(ringing && { ...ringing, bypassDnd: true, visibility: AndroidVisibility.PUBLIC }),
});

function fromPressAction(action?: NotificationPressAction | null): PressAction | undefined {
  if (!action?.launchActivity) return action ? { id: action.id } : undefined;
  return { id: action.id, launchActivity: action.launchActivity === activities.incomingCall ? 'incomingCall' : 'main' };
}

/** On iOS the library may also report pushed notifications, with their own data. Firebase's library reports them too. */
function fromData({ data, remote }: Notification): object | undefined {
  const packed = data?.[PACKED];
  if (typeof packed === 'string') return JSON.parse(packed) ?? undefined;
  return remote ? undefined : data;
}

export const fromDetail = ({ pressAction, notification }: EventDetail): NotificationDetail => ({
  pressAction: fromPressAction(pressAction),
  notification: notification && {
    id: notification.id,
    data: fromData(notification),
    pressAction: fromPressAction(notification.android?.pressAction),
  },
});
