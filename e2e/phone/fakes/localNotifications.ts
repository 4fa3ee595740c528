import { constants, type Fake, kept, sendsEvents, silentAsync } from '../device.ts';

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
    pressAction: PressAction;
    fullScreenAction?: PressAction;
    timeoutAfter?: number;
    actions?: { title: string; pressAction: PressAction }[];
  };
}

export const EventType = { dismissed: 0, press: 1, actionPress: 2 };

export const tray = kept<{ displayed: Displayed[]; initial?: object }>(() => ({ displayed: [] }));

export const fake: Fake = (device, native) => {
  const state = tray(device);
  const remove = async (ids: string[]) => {
    state.displayed = state.displayed.filter(({ id }) => !ids.includes(id));
  };
  /** The system keeps the time, and tells only a process that runs. */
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
        displayNotification: async (notification: Displayed) => {
          state.displayed = [notification, ...state.displayed.filter(({ id }) => id !== notification.id)];
          const { timeoutAfter } = notification.android ?? {};
          if (timeoutAfter) device.clock.after(timeoutAfter, () => expire(notification));
        },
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
