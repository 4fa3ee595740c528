import { notifications } from '../platform/notifications';
import { push } from '../platform/push';
import { forgetWaitingPress } from './waitingPress';

/** Removes the last member's notifications, so that the next person can't read them or open their records. */
export function clearNotifications() {
  forgetWaitingPress();
  push.forgetToken();
  return Promise.allSettled([notifications.removeAll(), notifications.setBadgeCount(0)]);
}
