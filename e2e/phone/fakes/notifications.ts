/*
 * Keeps whether the member allows notifications, and delivers push messages to the script.
 * Permission has one store per system: a status on iOS, and an entry in the shared set of Android
 * permissions. Tests flip the switch or tell of a message from outside, and the module's functions
 * then read the same state of the device. A token is refused at first, so a caller has to try
 * again later.
 */
import { type Device, type Fake, kept } from '../device.ts';
import type { Phone } from '../phone.ts';
import { androidPermissions } from './permissions.ts';

const status = { notDetermined: -1, denied: 0, authorized: 1 };

const POST = 'android.permission.POST_NOTIFICATIONS';

const iosPermission = kept(() => ({ status: status.notDetermined }));

/** The member's switch in the phone's settings. */
export function allowNotifications(device: Device, isAllowed: boolean) {
  // Both stores change whatever the system is, since `permissionOf` picks the one that counts.
  iosPermission(device).status = isAllowed ? status.authorized : status.denied;
  if (isAllowed) androidPermissions(device).add(POST);
  else androidPermissions(device).delete(POST);
}

const permissionOf = (device: Device) => {
  if (device.os === 'ios') return iosPermission(device).status;
  // The set can't tell "not asked yet" from "denied", so Android never yields -1 here.
  return androidPermissions(device).has(POST) ? status.authorized : status.denied;
};

export const areNotificationsAllowed = (device: Device) => permissionOf(device) === status.authorized;

/** A message as APNs delivers it. Those that Firebase has sent also have a "gcm.message_id". */
interface ApnsMessage {
  aps: { alert?: string; 'content-available'?: 1 };
  [field: string]: unknown;
}

/** What happens to a message on iOS, with the event that tells the script. */
const happenings = {
  arrives: 'message_received',
  arrivesInBackground: 'message_received_background',
  isPressed: 'notification_opened',
} as const;

const pressed = kept<{ initial: object | null }>(() => ({ initial: null }));

/**
 * With the id "7", `{ aps: { alert: 'Hi' }, call: 'a' }` becomes `{ messageId: '7', data: { call:
 * 'a' }, notification: { title: 'Hi' } }`. Without an id or an alert, that key is left out
 * altogether.
 */
const toRemoteMessage = ({ aps, 'gcm.message_id': messageId, ...data }: ApnsMessage) => ({
  ...(messageId !== undefined && { messageId }),
  data,
  ...(aps.alert && { notification: { title: aps.alert } }),
});

export function tellMessage({ device, application }: Phone, cause: keyof typeof happenings, message: ApnsMessage) {
  // A pressed message is also kept, so that a script can still ask for it after the event has
  // passed.
  if (cause === 'isPressed') pressed(device).initial = toRemoteMessage(message);
  application.emit(`rnfb_messaging_${happenings[cause]}`, toRemoteMessage(message));
}

const UNAVAILABLE_MS = 3000;

const tokens = kept<{ availableAt?: number }>(() => ({}));

/** After an installation Google's service needs a while until it gives a token to a phone that asks for one. */
function hasToken(device: Device) {
  const { now } = device.clock;
  const state = tokens(device);
  // Only the first request starts the wait. Asked first at 10,000, the token is there from 13,000
  // on, however often it is asked for in between.
  state.availableAt ??= now + UNAVAILABLE_MS;
  return now >= state.availableAt;
}

export const fake: Fake = (device, native) => {
  return {
    turbo: {
      NativeRNFBTurboMessaging: {
        hasPermission: async () => permissionOf(device),
        getToken: async () => {
          if (!hasToken(device)) throw native.error('unknown', 'java.io.IOException: SERVICE_NOT_AVAILABLE');
          return 'registration-token';
        },
        deleteToken: async () => undefined,
        getAPNSToken: async () => 'DEVICE-TOKEN',
        getInitialNotification: async () => {
          const { initial } = pressed(device);
          // The message is handed over once, and later calls get null.
          pressed(device).initial = null;
          return initial;
        },
        completeNotificationProcessing: () => undefined,
        signalBackgroundMessageHandlerSet: () => undefined,
        requestPermission: async () => {
          iosPermission(device).status = status.authorized;
          return status.authorized;
        },
      },
    },
  };
};
