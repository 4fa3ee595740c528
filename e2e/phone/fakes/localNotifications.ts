import { constants, type Fake, kept, sendsEvents, silentAsync } from '../device.ts';
import { microphonePermission } from './camera.ts';
import { areNotificationsAllowed } from './notifications.ts';

interface PressAction {
  id: string;
  launchActivity?: string;
}

export interface Displayed {
  id: string;
  title?: string;
  body?: string;
  android?: {
    channelId: string;
    style?: { text?: string };
    pressAction: PressAction;
    fullScreenAction?: PressAction;
    timeoutAfter?: number;
    asForegroundService?: boolean;
    actions?: { title: string; pressAction: PressAction }[];
  };
}

/** How much of a text fits beside the icon. Without a title, that is all that Android shows of it. */
const LINE = 40;

/** The text that a member can read in the tray. */
export const readable = ({ body = '', android }: Displayed) =>
  android ? (android.style?.text ?? body.slice(0, LINE)) : body;

export const EventType = { dismissed: 0, press: 1, actionPress: 2 };

/** The library needs several steps to show a notification, and only one to remove it. */
const SHOWING_MS = 20;

/** While Android's "Do Not Disturb" is on, notifications only reach the tray, without a sound or a banner. */
export const doNotDisturb = kept(() => ({ isOn: false }));

/**
 * The notification of a foreground service is kept apart, because it disappears with the service when the process ends.
 * The banner is what shows over an open application.
 */
export const tray = kept<{ displayed: Displayed[]; banner?: Displayed; service?: Displayed; initial?: object }>(() => ({
  displayed: [],
}));

export const fake: Fake = (device, native) => {
  const state = tray(device);
  const remove = async (ids: string[]) => {
    state.displayed = state.displayed.filter(({ id }) => !ids.includes(id));
    if (state.banner && ids.includes(state.banner.id)) state.banner = undefined;
  };
  state.service = undefined;
  const startService = (notification: Displayed) => {
    if (microphonePermission(device).status !== 'granted')
      device.problems.push('A service may not use the microphone.');
    state.service = notification;
    native.startTask('app.notifee.foreground-service-headless-task', { notification });
  };
  /** Removes a notification when its time is up. Only a running process gets the event. */
  const expire = (notification: Displayed) => {
    if (!state.displayed.includes(notification)) return;
    remove([notification.id]);
    native.emit('app.notifee.notification-event', { type: EventType.dismissed, detail: { notification } });
  };
  return {
    turbo: {
      NotifeeApiModule: {
        ...constants({ ANDROID_API_LEVEL: 36 }),
        ...sendsEvents,
        ...silentAsync('createChannel', 'setBadgeCount'),
        stopForegroundService: async () => {
          state.service = undefined;
        },
        displayNotification: async (notification: Displayed) => {
          if (notification.android?.asForegroundService) return startService(notification);
          await new Promise<void>((resolve) => void device.clock.after(SHOWING_MS, resolve));
          if (!areNotificationsAllowed(device)) throw native.error('EUNSPECIFIED', 'Notification was not displayed.');
          state.displayed = [notification, ...state.displayed.filter(({ id }) => id !== notification.id)];
          if (!doNotDisturb(device).isOn) state.banner = notification;
          const { timeoutAfter } = notification.android ?? {};
          if (timeoutAfter) device.clock.after(timeoutAfter, () => expire(notification));
        },
        getDisplayedNotifications: async () => state.displayed.map((notification) => ({ notification })),
        cancelAllNotificationsWithIds: remove,
        cancelDisplayedNotification: (id: string) => remove([id]),
        cancelDisplayedNotifications: () => remove(state.displayed.map(({ id }) => id)),
        getInitialNotification: async () => {
          const { initial = null } = state;
          state.initial = undefined;
          return initial;
        },
      },
    },
  };
};
