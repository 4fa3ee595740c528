import { randomUUID } from 'node:crypto';
import { type Device, type Fake, kept, sendsEvents, silent } from '../device.ts';

interface EarlyEvent {
  name: string;
  data: object;
}

/** The events that each of the two libraries has kept because the script wasn't listening yet. */
export const earlyEvents = kept<Record<'calls' | 'pushes', EarlyEvent[]>>(() => ({ calls: [], pushes: [] }));

/** The ids of the calls on the system's own screen, ringing or answered. */
export const systemCalls = kept(() => new Set<string>());

const RINGING = 1;
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/** The event that our own module makes of a VoIP push. The system shows its call, under an id of its own if need be. */
export function receiveVoipPush(device: Device, { uuid, payload, ...push }: { uuid?: unknown; payload: object }) {
  const rings = Number(Object(payload).evento) === RINGING;
  const callUUID = rings && UUID.test(String(uuid)) ? String(uuid).toUpperCase() : randomUUID().toUpperCase();
  if (rings) systemCalls(device).add(callUUID.toLowerCase());
  return { name: 'RNVoipPushRemoteNotificationReceivedEvent', data: { ...push, payload, uuid: callUUID } };
}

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
