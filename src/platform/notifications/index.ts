import { getMessaging, hasPermission } from '@react-native-firebase/messaging';
import { requireNativeModule } from 'expo';
import library, { type Event, EventType } from 'react-native-notify-kit';
import { build } from '../build';
import { request } from './request';
import { fromDetail, toChannel, toNotification } from './translate';
import { type NotificationEvent, NotificationPermission, type Notifications } from './types';

export type { NotificationDetail, NotificationEvent, PressAction, ShownNotification } from './types';
export { EnumAndroidActivity, NotificationPermission } from './types';

async function permission(): Promise<NotificationPermission> {
  const status = await hasPermission(getMessaging());
  // Provisional and temporary permissions have higher numbers, and allow notifications too.
  if (status >= NotificationPermission.authorized) return NotificationPermission.authorized;
  return status === NotificationPermission.denied
    ? NotificationPermission.denied
    : NotificationPermission.notDetermined;
}

/** Our own module, in `modules/call-support`. Only Android's has this function. */
const native = () => requireNativeModule<{ hidesNotifications(): boolean }>('CallSupport');

function eventTypeOf(type: EventType): NotificationEvent['type'] | undefined {
  if (type === EventType.PRESS) return 'press';
  if (type === EventType.ACTION_PRESS) return 'actionPress';
  return type === EventType.DISMISSED ? 'dismissed' : undefined;
}

export const notifications: Notifications = {
  permission,
  requestPermission: async () => {
    const mayAskAgain = await request();
    const answer = await permission();
    return answer === NotificationPermission.authorized || mayAskAgain ? answer : 'blocked';
  },
  createChannel: (channel) => library.createChannel(toChannel(channel)),
  display: async (notification) => {
    try {
      await library.displayNotification(toNotification(notification));
    } catch (error) {
      if ((await permission()) === NotificationPermission.authorized) throw error;
    }
  },
  displayed: async () =>
    (await library.getDisplayedNotifications()).map(({ notification }) => ({
      ...fromDetail({ notification }).notification,
    })),
  areHidden: () => build.platformName === 'android' && native().hidesNotifications(),
  remove: (id) => library.cancelDisplayedNotification(id),
  removeAll: () => library.cancelDisplayedNotifications(),
  setBadgeCount: async (count) => library.setBadgeCount(Math.max(count, 0)),
  subscribe: (listener) => {
    const receive = async (event: Event) => {
      const type = eventTypeOf(event.type);
      const { id } = event.detail.notification ?? {};
      // The system doesn't remove a notification that stays after a press on it.
      if (type === 'actionPress' && id) void library.cancelDisplayedNotification(id);
      if (type) await listener({ type, detail: fromDetail(event.detail) });
    };
    library.onBackgroundEvent(receive);
    const stopForeground = library.onForegroundEvent(receive);
    return () => {
      library.onBackgroundEvent(async () => {});
      stopForeground();
    };
  },
  initial: async () => {
    const detail = await library.getInitialNotification();
    return detail && fromDetail(detail);
  },
};
