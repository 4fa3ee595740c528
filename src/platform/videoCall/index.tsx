import {
  type ConnectionEvent,
  OTPublisher,
  OTSession,
  type OTSessionEventHandlers,
  OTSubscriber,
  type OTSubscriberProps,
  OTSubscriberView,
  type Stream,
  type VideoEnabledEvent,
} from 'opentok-react-native';
import {
  type ComponentType,
  createContext,
  type ReactElement,
  use,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Platform, StyleSheet, type TurboModule, TurboModuleRegistry } from 'react-native';
import { unseen, useStreams } from './streams';
import type { OwnVideoProps, RemoteStream, RemoteVideoProps, SessionEvents, VideoSessionProps } from './types';

export type { Participant, RemoteStream, VideoSessionHandle } from './types';

interface Native extends TurboModule {
  onSessionDisconnected(listener: (event: { sessionId: string }) => void): { remove(): void };
  sendSignal(sessionId: string, type: string, data: string, to: string): void;
}

const native = () => TurboModuleRegistry.getEnforcing<Native>('OpentokReactNative');

const options = { androidZOrder: 'onTop', androidOnTop: 'publisher' } as const;

const Streams = createContext<RemoteStream[]>([]);

const toParticipant = ({ connectionId, data }: Pick<ConnectionEvent, 'connectionId' | 'data'>) => ({
  id: connectionId,
  data: data ?? '',
});

const toStream = ({ streamId, connection, hasVideo }: Stream): RemoteStream => ({
  id: streamId,
  participant: toParticipant(connection),
  hasVideo,
});

/** The library keeps the first handlers that it gets, and goes on calling them for later sessions of the same id. */
interface Link {
  events?: SessionEvents;
  isConnected: boolean;
  ownId?: string;
}

function makeHandlers(link: Link, { add, remove }: ReturnType<typeof useStreams>): OTSessionEventHandlers {
  return {
    sessionConnected: ({ connection }) => {
      link.isConnected = true;
      link.ownId = connection?.connectionId;
      link.events?.onConnected?.();
    },
    connectionCreated: (connection) => link.events?.onParticipantJoined?.(toParticipant(connection)),
    connectionDestroyed: (connection) => link.events?.onParticipantLeft?.(toParticipant(connection)),
    streamCreated: (stream) => {
      add(toStream(stream));
      link.events?.onStreamCreated?.(toStream(stream));
    },
    streamDestroyed: (stream) => {
      remove(toStream(stream));
      link.events?.onStreamDestroyed?.(toStream(stream));
    },
    signal: ({ type, connectionId }) => {
      if (!link.ownId || connectionId !== link.ownId) link.events?.onSignal?.(type);
    },
  };
}

export function VideoSession({ ref, apiKey, sessionId, token, style, children, ...events }: VideoSessionProps) {
  const link = useRef<Link>({ events, isConnected: false }).current;
  const remote = useStreams();
  const [handlers] = useState(() => makeHandlers(link, remote));

  useEffect(() => {
    link.events = events;
    return () => {
      link.events = undefined;
    };
  });

  // The library's component offers this event, but never listens for it.
  useEffect(() => {
    const subscription = native().onSessionDisconnected((event) => {
      if (event.sessionId !== sessionId || !link.isConnected) return;
      link.isConnected = false;
      link.events?.onDisconnected?.();
    });
    return () => subscription.remove();
  }, [link, sessionId]);

  // On Android a signal to a session that is gone is a native crash.
  useImperativeHandle(ref, () => ({
    signal: (type) => void (link.isConnected && native().sendSignal(sessionId, type, '', '')),
  }));

  return (
    <OTSession
      apiKey={apiKey}
      sessionId={sessionId}
      token={token}
      // The library complains of options that the phone doesn't have.
      options={Platform.OS === 'android' ? options : undefined}
      eventHandlers={handlers}
      style={style}
    >
      <Streams value={remote.streams}>{children}</Streams>
    </OTSession>
  );
}

export const OwnVideo = ({ audio, video, camera, style }: OwnVideoProps) => (
  <OTPublisher
    properties={{ publishAudio: audio, publishVideo: video, cameraPosition: camera }}
    // Until the camera is open the library spreads this into a style of its own, which a list doesn't survive.
    style={StyleSheet.flatten(style)}
  />
);

/** The two reasons say, on Android and iOS, that the other side switched its camera. On iOS `stream` may be missing. */
const isOn = ({ reason, stream }: VideoEnabledEvent) =>
  reason === 'publishVideo' || reason === 'PublisherPropertyChanged' || Boolean(stream?.hasVideo);

/** The library's own type asks for children that are a view's and a function at once. */
type SubscriberType = ComponentType<
  Pick<OTSubscriberProps, 'style' | 'eventHandlers'> & { children(): ReactElement[] }
>;

/** A subscriber for each stream, because the library doesn't say which of several was disconnected. */
export function RemoteVideo({ shownStreamId, style, onVideoChange, onInterrupted }: RemoteVideoProps) {
  // Not at the top of the file: for such an alias the bundler takes a second copy of the library, which crashes.
  const Subscriber = OTSubscriber as unknown as SubscriberType;
  return use(Streams).map((stream) => (
    <Subscriber
      key={stream.id}
      style={stream.id === shownStreamId ? style : unseen}
      eventHandlers={{
        disconnected: () => onInterrupted?.(stream),
        videoDisabled: () => onVideoChange?.(stream, false),
        videoEnabled: (event) => onVideoChange?.(stream, isOn(event)),
      }}
    >
      {() => [<OTSubscriberView key={stream.id} streamId={stream.id} />]}
    </Subscriber>
  ));
}
