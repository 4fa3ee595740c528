import { notifications } from '../platform/notifications';
import { forgetWaitingPress } from './waitingPress';

/** Whoever comes next must neither read the last member's messages in the tray nor open their records. */
export function clearNotifications() {
  forgetWaitingPress();
  return Promise.allSettled([notifications.removeAll(), notifications.setBadgeCount(0)]);
}
