import { type Fake, kept, sendsEvents, silent } from '../device.ts';

interface EarlyEvent {
  name: string;
  data: object;
}

/** The events that each of the two libraries has kept because the script wasn't listening yet. */
export const earlyEvents = kept<Record<'calls' | 'pushes', EarlyEvent[]>>(() => ({ calls: [], pushes: [] }));

/** Only iOS has these two libraries. */
export const fake: Fake = (device, native) => {
  if (device.os !== 'ios') return {};
  const early = earlyEvents(device);
  let listeners = 0;
  return {
    turbo: {
      RNCallKeep: {
        ...sendsEvents,
        ...silent('setup', 'endCall', 'endAllCalls', '_startCallActionEventListenerAdded'),
        getInitialEvents: async () => [...early.calls],
        clearInitialEvents: () => void early.calls.splice(0),
      },
      RNVoipPushNotificationManager: {
        ...silent('onVoipNotificationCompleted'),
        addListener: () => {
          listeners += 1;
          if (listeners > 1 || early.pushes.length === 0) return;
          device.clock.after(0, () => native.emit('RNVoipPushDidLoadWithEvents', early.pushes));
        },
        removeListeners: (count: number) => {
          listeners -= count;
        },
      },
    },
  };
};
