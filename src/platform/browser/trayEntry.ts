import type { ActionButton, NotificationEvent, PressAction } from '../notifications/types';
import type { PushMessage } from '../push/types';

/** A notification in the played tray. */
export interface TrayEntry {
  id: string;
  title?: string;
  body?: string;
  data?: object;
  pressAction?: PressAction;
  actions?: ActionButton[];
  /** When it times out, in epoch milliseconds. */
  expiresAt?: number;
  /** Its call is on the screen. */
  isOpened?: boolean;
  /** The pushed message for which the system showed it by itself. */
  message?: PushMessage;
}

/** What became of a notification in the tray. */
export interface Gesture {
  type: NotificationEvent['type'];
  entry: TrayEntry;
  pressAction?: PressAction;
}
