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
    actions?: { title: string; pressAction: PressAction }[];
  };
}

export const EventType = { dismissed: 0, press: 1, actionPress: 2 };

export const tray = kept<{ displayed: Displayed[]; initial?: object }>(() => ({ displayed: [] }));

export const fake: Fake = (device) => {
  const state = tray(device);
  const remove = async (ids: string[]) => {
    state.displayed = state.displayed.filter(({ id }) => !ids.includes(id));
  };
  return {
    turbo: {
      NotifeeApiModule: {
        ...constants({ ANDROID_API_LEVEL: 36 }),
        ...sendsEvents,
        ...silentAsync('createChannel', 'setBadgeCount'),
        displayNotification: async (notification: Displayed) => {
          state.displayed = [notification, ...state.displayed.filter(({ id }) => id !== notification.id)];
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
