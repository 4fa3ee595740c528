import { type Device, type Fake, kept, type Native, silent } from '../device.ts';
import { doNotDisturb } from './localNotifications.ts';
import { areNotificationsAllowed } from './notifications.ts';

/** Whether Android shows the call's activity over the phone's lock. It keeps that when the process ends. */
export const callLock = kept(() => ({ showsCall: true }));

function android(device: Device, native: Native) {
  const lock = callLock(device);
  return {
    hidesNotifications: () => doNotDisturb(device).isOn || !areNotificationsAllowed(device),
    isCallActivityInFront: () => native.isRootInFront('incomingCall'),
    showCallActivity: () =>
      void device.clock.after(0, () => native.isRootOpen('incomingCall') && native.showRoot('incomingCall')),
    showMainActivity: () => void device.clock.after(0, () => native.showRoot('main')),
    setCallOverLock: (showsCall: boolean) => {
      lock.showsCall = showsCall;
    },
    closeCallActivity: () => {
      device.clock.after(0, () => native.closeRoot('incomingCall'));
      // A new one shows over it.
      lock.showsCall = true;
    },
  };
}

/** Our own module. Its VoIP token comes as an event of the VoIP library. */
export const fake: Fake = (device, native) => ({
  expo: {
    CallSupport: {
      ...silent('exitApp', 'forceCloseApp'),
      ...(device.os === 'android'
        ? android(device, native)
        : {
            isCovered: async () => false,
            registerVoipToken: async () =>
              void device.clock.after(0, () =>
                native.emit('RNVoipPushRemoteNotificationsRegisteredEvent', 'voip-token'),
              ),
          }),
    },
  },
});
