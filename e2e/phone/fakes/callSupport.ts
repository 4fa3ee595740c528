import { type Fake, silent } from '../device.ts';

/** Our own module. Its VoIP token comes as an event of the VoIP library. */
export const fake: Fake = ({ clock, os }, native) => ({
  expo: {
    CallSupport: {
      ...silent('exitApp', 'forceCloseApp'),
      ...(os === 'android'
        ? {
            isCallActivityInFront: () => native.isRootInFront('incomingCall'),
            closeCallActivity: () => void clock.after(0, () => native.closeRoot('incomingCall')),
          }
        : {
            isCovered: async () => false,
            registerVoipToken: async () =>
              void clock.after(0, () => native.emit('RNVoipPushRemoteNotificationsRegisteredEvent', 'voip-token')),
          }),
    },
  },
});
