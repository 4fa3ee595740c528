import { type Fake, kept, sendsEvents, silent } from '../device.ts';

interface EarlyEvent {
  name: string;
  data: object;
}

/** The events that each of the two libraries has kept because the script wasn't listening yet. */
export const earlyEvents = kept<Record<'calls' | 'pushes', EarlyEvent[]>>(() => ({ calls: [], pushes: [] }));

/** The ids of the calls on the system's own screen, ringing or answered. */
export const systemCalls = kept(() => new Set<string>());

/** Only iOS has these two libraries. */
export const fake: Fake = (device, native) => {
  if (device.os !== 'ios') return {};
  const early = earlyEvents(device);
  const calls = systemCalls(device);
  let listeners = 0;
  const end = (callUUID: string) => {
    if (!calls.delete(callUUID.toLowerCase())) return;
    const data = { callUUID: callUUID.toLowerCase() };
    device.clock.after(20, () => native.emit('RNCallKeepPerformEndCallAction', data));
  };
  return {
    turbo: {
      RNCallKeep: {
        ...sendsEvents,
        ...silent('_startCallActionEventListenerAdded'),
        // The push's native code reports each call as a generic one.
        setup: ({ handleType = 'number' }) => {
          if (handleType !== 'generic') device.problems.push("The call screen's video button only unlocks the phone.");
        },
        displayIncomingCall: (callUUID: string) => void calls.add(callUUID.toLowerCase()),
        endCall: end,
        endAllCalls: () => [...calls].forEach(end),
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
