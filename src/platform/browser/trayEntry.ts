import type { ActionButton, NotificationEvent, PressAction } from '../notifications/types';
import type { PushMessage } from '../push/types';

/** A notification in the simulated tray. */
export interface TrayEntry {
  id: string;
  title?: string;
  body?: string;
  data?: object;
  pressAction?: PressAction;
  actions?: ActionButton[];
  /** When it times out, in epoch milliseconds. */
  expiresAt?: number;
  /** The call that it announces is on the screen. */
  isOpened?: boolean;
  /** The pushed message that the system showed as this notification. */
  message?: PushMessage;
}

/** What became of a notification in the tray. */
export interface Gesture {
  type: NotificationEvent['type'];
  entry: TrayEntry;
  pressAction?: PressAction;
}
