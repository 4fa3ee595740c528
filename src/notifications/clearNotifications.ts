import { notifications } from '../platform/notifications';
import { push } from '../platform/push';
import { forgetWaitingPress } from './waitingPress';

/** The next person must neither read the last member's messages, old or new, nor open their records. */
export function clearNotifications() {
  forgetWaitingPress();
  push.forgetToken();
  return Promise.allSettled([notifications.removeAll(), notifications.setBadgeCount(0)]);
}
