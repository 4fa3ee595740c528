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
const toConnection = (connectionId: string) => ({ connectionId, creationTime: '', data: '{"userType":"operadora"}' });
const toStream = (streamId: string, by: string, hasVideo = true) => ({
  streamId,
  connectionId: by,
  connection: toConnection(by),
  hasVideo,
});

interface Arrival {
  hasVideo?: boolean;
}

/** The open session, and what a step can make happen in it. The views are "OTRNPublisher" and "OTRNSubscriber". */
export const videoCall = kept(() => {
  const call = {
    sessionId: undefined as string | undefined,
    listeners: new Set<{ name: string; listener: Listener }>(),
    emit(event: (typeof events)[number], fields: object = {}, sessionId?: string) {
      const payload = { sessionId: sessionId ?? call.sessionId, ...fields };
      for (const { name, listener } of [...call.listeners]) if (name === event) listener(payload);
    },
    /** Somebody else, or the same person again after their page was loaded anew, has another id. */
    professionalJoins(id = 'professional', { hasVideo }: Arrival = {}) {
      call.emit('ConnectionCreated', toConnection(id));
      call.emit('StreamCreated', toStream(`of-${id}`, id, hasVideo));
    },
    professionalLeaves(id = 'professional') {
      call.emit('ConnectionDestroyed', toConnection(id));
      call.emit('StreamDestroyed', toStream(`of-${id}`, id));
    },
    professionalShares: (streamId: string, by = 'professional') => call.emit('StreamCreated', toStream(streamId, by)),
    professionalStopsSharing: (streamId: string, by = 'professional') =>
      call.emit('StreamDestroyed', toStream(streamId, by)),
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
        ...silent('publish', 'removeSubscriber'),
        initSession: (...[apiKey, sessionId]: unknown[]) => {
          // Android refuses anything else, and iOS ends the application.
          if (typeof apiKey !== 'string' || typeof sessionId !== 'string')
            device.problems.push('The credentials of a video are no texts.');
        },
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
