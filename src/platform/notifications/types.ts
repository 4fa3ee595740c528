/** Everything below `authorized` means that nothing may be shown. */
export const NotificationPermission = { notDetermined: -1, denied: 0, authorized: 1 } as const;
export type NotificationPermission = (typeof NotificationPermission)[keyof typeof NotificationPermission];

/** What a press may launch on Android. The classes' real names depend on the installation. */
export const EnumAndroidActivity = { main: 'main', incomingCall: 'incomingCall' } as const;
export type AndroidActivity = keyof typeof EnumAndroidActivity;

export interface PressAction {
  /** iOS calls every press on the notification itself "default". */
  id: string;
  /** Without one the application stays where it is, unless the id is "default". */
  launchActivity?: AndroidActivity;
}

/** An Android channel of high importance, with lights and vibration. */
export interface Channel {
  id: string;
  name: string;
  /** Makes it one for calls, which passes Do Not Disturb and shows on the lock screen. */
  ringing?: { sound: string; vibrationPattern: number[] };
}

export interface ActionButton {
  title: string;
  color: string;
  pressAction: PressAction;
}

/**
 * How a call rings on Android: again and again, over the lock screen, until one of its buttons is pressed, it is removed or
 * its time is over. iOS shows a plain notification.
 */
interface Ringing {
  sound: string;
  /** Milliseconds until it is removed. Android reports that as a dismissal, also in the background, where timers rest. */
  timeoutAfter: number;
  /** Android runs it by itself while the phone is locked. */
  fullScreenAction?: PressAction;
  actions: ActionButton[];
}

export interface LocalNotification {
  /** It replaces the one that has this id; without an id it stands by itself. */
  id?: string;
  /** Plain texts: markup in them is shown as it stands. */
  title?: string;
  body?: string;
  /** Comes back with each event, as JSON keeps it. */
  data?: object;
  channelId: string;
  pressAction: PressAction;
  ringing?: Ringing;
}

export interface NotificationDetail {
  /** What was pressed: the notification or one of its buttons. */
  pressAction?: PressAction;
  notification?: {
    id?: string;
    data?: object;
    /** Android: what a press on the notification itself does. */
    pressAction?: PressAction;
  };
}

export interface NotificationEvent {
  type: 'press' | 'actionPress' | 'dismissed';
  detail: NotificationDetail;
}

export interface Notifications {
  permission(): Promise<NotificationPermission>;
  /**
   * Asks when the system still allows it; the answer is the permission as it then stands. "blocked": it is refused and
   * only changes in the system's settings.
   */
  requestPermission(): Promise<NotificationPermission | 'blocked'>;
  /** Gives the channel's id. */
  createChannel(channel: Channel): Promise<string>;
  display(notification: LocalNotification): Promise<void>;
  /** What the application removes is not reported as dismissed. */
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  /** The number on the application's icon; Android has none. */
  setBadgeCount(count: number): Promise<void>;
  /**
   * One listener hears the events of foreground and background; a process that was started for an event lives until
   * the listener is done. The returned function ends the subscription.
   */
  subscribe(listener: (event: NotificationEvent) => Promise<void>): () => void;
  /** The press that started the application. It may have come as an event too. */
  initial(): Promise<NotificationDetail | null>;
}
