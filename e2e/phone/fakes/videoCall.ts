import { type Fake, kept, silent } from '../device.ts';
import { ownCamera } from './videoCamera.ts';

type Listener = (event: object) => void;

const events = [
  'ArchiveStarted',
  'ArchiveStopped',
  'ConnectionCreated',
  'ConnectionDestroyed',
  'MuteForced',
  'SessionConnected',
  'SessionDisconnected',
  'SessionReconnecting',
  'SessionReconnected',
  'StreamCreated',
  'StreamDestroyed',
  'StreamPropertyChanged',
  'SignalReceived',
  'SessionError',
] as const;

const own = { connectionId: 'own', creationTime: '', data: '{"userType":"beneficiario"}' };
const connection = { connectionId: 'professional', creationTime: '', data: '{"userType":"operadora"}' };
const stream = { streamId: 'of-professional', connectionId: connection.connectionId, connection, hasVideo: true };

/** The open session, and what a step can make happen in it. The views are "OTRNPublisher" and "OTRNSubscriber". */
export const videoCall = kept(() => {
  const call = {
    sessionId: undefined as string | undefined,
    listeners: new Set<{ name: string; listener: Listener }>(),
    emit(event: (typeof events)[number], fields: object = {}, sessionId?: string) {
      const payload = { sessionId: sessionId ?? call.sessionId, ...fields };
      for (const { name, listener } of [...call.listeners]) if (name === event) listener(payload);
    },
    professionalJoins() {
      call.emit('ConnectionCreated', connection);
      call.emit('StreamCreated', stream);
    },
    professionalLeaves() {
      call.emit('StreamDestroyed', stream);
      call.emit('ConnectionDestroyed', connection);
    },
    professionalSignals: (type: string) => call.emit('SignalReceived', { connectionId: connection.connectionId, type }),
    drop() {
      call.emit('SessionDisconnected');
      call.sessionId = undefined;
    },
  };
  return call;
});

export const fake: Fake = (device) => {
  const call = videoCall(device);
  call.listeners.clear();
  call.sessionId = undefined;

  const subscribe = (name: string) => (listener: Listener) => {
    const entry = { name, listener };
    call.listeners.add(entry);
    return { remove: () => call.listeners.delete(entry) };
  };

  return {
    turbo: {
      OpentokReactNative: {
        ...Object.fromEntries(events.map((name) => [`on${name}`, subscribe(name)])),
        ...silent('initSession', 'publish', 'removeSubscriber'),
        unpublish: (_sessionId: string, publisherId: string) => ownCamera(device).unpublish(publisherId),
        connect: async (sessionId: string) => {
          call.sessionId = sessionId;
          device.clock.after(50, () => call.emit('SessionConnected', { connection: own }));
        },
        disconnect: async (sessionId: string) => {
          if (call.sessionId) device.clock.after(50, () => call.emit('SessionDisconnected', {}, sessionId));
          call.sessionId = undefined;
        },
        sendSignal: (sessionId: string, type: string, data: string) => {
          if (sessionId !== call.sessionId) device.problems.push('A signal was sent to a session that is gone.');
          device.clock.after(10, () => call.emit('SignalReceived', { ...own, type, data }, sessionId));
        },
      },
    },
  };
};
