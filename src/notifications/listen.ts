import { getCurrentCall } from '../calls/currentCall';
import { ExitApp, mayExit } from '../calls/ExitApp';
import { RING_MS } from '../calls/rings';
import { perderMeeting, untilReported } from '../calls/signalling';
import { untilStored } from '../calls/storedMeeting';
import { reportCrash } from '../core/crash';
import { getCallRoot, isCallRootInFront } from '../core/navigation/roots';
import { getCurrentRoute } from '../core/navigation/service';
import { build } from '../platform/build';
import { callActivity } from '../platform/callActivity';
import { type NotificationEvent, notifications } from '../platform/notifications';
import { type PushMessage, push } from '../platform/push';
import { sendLocalNotificationBackground, sendLocalNotificationForeground } from './display';
import { formatMessage, isWithdrawnCall } from './message';
import { handlerOpenedNotification, isCall, onPressNotification } from './press';
import { repeatRegistration } from './registration';

/** Whether the call root shows a ringing call or is just starting. Its other screens belong to an accepted call. */
const ringsInCallRoot = () =>
  isCallRootInFront() && ['IncomingCallScreen', undefined].includes(getCurrentRoute()?.name);

/**
 * After Android has ended the process, the call's activity stays among the recent applications. Closes it if there is
 * no call.
 */
async function closeLeftActivity() {
  if (build.platformName === 'android' && !getCallRoot() && !(await getCurrentCall())) callActivity.close();
}

async function onForeground(message: PushMessage) {
  if (build.platformName === 'ios') await notifications.requestPermission();
  const endsWithCall = ringsInCallRoot() && mayExit();
  await sendLocalNotificationForeground({ ...message, appAberto: true });
  if (endsWithCall && isWithdrawnCall(formatMessage(message))) await ExitApp.exitApp();
}

async function onBackground(message: PushMessage) {
  await sendLocalNotificationBackground(message);
  if (isWithdrawnCall(formatMessage(message))) await closeLeftActivity();
  await untilStored();
}

async function onEvent({ type, detail }: NotificationEvent) {
  const data = detail.notification?.data;
  if (type !== 'dismissed') onPressNotification(detail);
  // The system reports a notification that has expired like one that the member has swiped away.
  else if (isCall(data)) await perderMeeting(data);
  await untilReported();
  if (isCall(data)) await closeLeftActivity();
}

/**
 * Subscribes to messages and presses, once per process. A press may start the application, and its report needs the
 * member's token, so it waits for `untilRestored`. The returned function ends the subscriptions.
 */
export function listenToNotifications(untilRestored: () => Promise<unknown>): () => void {
  const stopMessages = push.subscribe({
    onForeground: (message) => onForeground(message).catch(reportCrash),
    onBackground: (message) => onBackground(message).catch(reportCrash),
    onOpened: (message) => handlerOpenedNotification(message).catch(reportCrash),
    onNewToken: repeatRegistration,
  });
  const stopEvents = notifications.subscribe(async (event) => {
    await untilRestored().catch(reportCrash);
    await onEvent(event).catch(reportCrash);
  });
  // By then a call that was stored by an earlier process has stopped ringing, and `getCurrentCall` deletes it.
  const cleaning = setTimeout(() => getCurrentCall().catch(reportCrash), RING_MS);
  return () => {
    stopMessages();
    stopEvents();
    clearTimeout(cleaning);
  };
}
