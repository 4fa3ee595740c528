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

/**
 * The library keeps the first handlers of a session id, and calls them for later sessions with that id too. So they
 * read the latest events from here.
 */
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

  // The library's component has this event, but never calls its handler.
  useEffect(() => {
    const subscription = native().onSessionDisconnected((event) => {
      if (event.sessionId !== sessionId || !link.isConnected) return;
      link.isConnected = false;
      link.events?.onDisconnected?.();
    });
    return () => subscription.remove();
  }, [link, sessionId]);

  // On Android, a signal to a closed session crashes the application.
  useImperativeHandle(ref, () => ({
    signal: (type) => void (link.isConnected && native().sendSignal(sessionId, type, '', '')),
  }));

  return (
    <OTSession
      // Some servers send a number, for which iOS would end the application, and Android opens no session.
      apiKey={String(apiKey)}
      sessionId={sessionId}
      token={token}
      // The library warns of options that the platform doesn't have.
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
    // Until the camera is open, the library spreads this style into an object, which breaks a list of styles.
    style={StyleSheet.flatten(style)}
  />
);

/**
 * With the first reason on Android, and the second on iOS, the other side has switched its camera. Then `stream` may be
 * missing on iOS.
 */
const isOn = ({ reason, stream }: VideoEnabledEvent) =>
  reason === 'publishVideo' || reason === 'PublisherPropertyChanged' || Boolean(stream?.hasVideo);

/** The library's own type wants `children` that are both a view's children and a function. */
type SubscriberType = ComponentType<
  Pick<OTSubscriberProps, 'style' | 'eventHandlers'> & { children(): ReactElement[] }
>;

/** One subscriber for each stream, because an event of a common one doesn't name the stream that was disconnected. */
export function RemoteVideo({ shownStreamId, style, onVideoChange, onInterrupted }: RemoteVideoProps) {
  // Not at the top of the file: there the bundler would include the library twice, and the second copy crashes.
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
