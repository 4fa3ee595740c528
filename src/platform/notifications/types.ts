/** Notifications may only be shown from `authorized` on. */
export const NotificationPermission = { notDetermined: -1, denied: 0, authorized: 1 } as const;
export type NotificationPermission = (typeof NotificationPermission)[keyof typeof NotificationPermission];

/** The activities that a press can open on Android. The names of their classes depend on the installation. */
export const EnumAndroidActivity = { main: 'main', incomingCall: 'incomingCall' } as const;
export type AndroidActivity = keyof typeof EnumAndroidActivity;

export interface PressAction {
  /** On iOS, the id of a press on the notification itself is always "default". */
  id: string;
  /** Without an activity the application stays in the background, unless the id is "default". */
  launchActivity?: AndroidActivity;
}

/** An Android channel of high importance, with lights and vibration. */
export interface Channel {
  id: string;
  name: string;
  /** Makes it a channel for calls, which passes Do Not Disturb and shows on the lock screen. */
  ringing?: { sound: string; vibrationPattern: number[] };
}

export interface ActionButton {
  title: string;
  color: string;
  pressAction: PressAction;
}

/**
 * How a call rings on Android: repeatedly, and over the lock screen, until a button is pressed, the notification is
 * removed or its time is over. iOS shows a plain notification.
 */
interface Ringing {
  sound: string;
  /**
   * Milliseconds until Android removes the notification. It reports that as a dismissal, even in the background, where
   * timers don't run.
   */
  timeoutAfter: number;
  /** Opened by Android itself while the phone is locked. */
  fullScreenAction?: PressAction;
  actions: ActionButton[];
}

export interface LocalNotification {
  /** Replaces the notification with the same id. Without an id it replaces none. */
  id?: string;
  /** Plain texts: markup is shown, not interpreted. */
  title?: string;
  body?: string;
  /** Returned with each event of this notification, after a conversion to JSON and back. */
  data?: object;
  channelId: string;
  pressAction: PressAction;
  ringing?: Ringing;
}

export interface ShownNotification {
  id?: string;
  data?: object;
  /** Android: what a press on the notification itself does. */
  pressAction?: PressAction;
}

export interface NotificationDetail {
  /** The press on the notification or on one of its buttons. */
  pressAction?: PressAction;
  notification?: ShownNotification;
}

export interface NotificationEvent {
  type: 'press' | 'actionPress' | 'dismissed';
  detail: NotificationDetail;
}

export interface Notifications {
  permission(): Promise<NotificationPermission>;
  /**
   * Asks the member if the system still allows that, and gives the resulting permission. "blocked": the member has
   * refused, and only the system's settings can change it.
   */
  requestPermission(): Promise<NotificationPermission | 'blocked'>;
  /** Gives the channel's id. */
  createChannel(channel: Channel): Promise<string>;
  /** Does nothing without the permission. */
  display(notification: LocalNotification): Promise<void>;
  /** Those that are still there, also from an earlier process. */
  displayed(): Promise<ShownNotification[]>;
  /**
   * Whether Android shows no notifications over the open application: "Do Not Disturb" is on, or the member hasn't allowed
   * them.
   */
  areHidden(): boolean;
  /** Doesn't cause a "dismissed" event. */
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  /** The number on the application's icon. Android shows none. */
  setBadgeCount(count: number): Promise<void>;
  /**
   * One listener gets the events of foreground and background. If an event has started the process, that runs until the
   * listener's promise settles. The returned function ends the subscription.
   */
  subscribe(listener: (event: NotificationEvent) => Promise<void>): () => void;
  /** The press that started the application. It may also arrive as an event. */
  initial(): Promise<NotificationDetail | null>;
}
