import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { Screen } from './Screen.web';
import { Session } from './session.web';
import { unseen, useStreams } from './streams';
import type { OwnVideoProps, RemoteStream, RemoteVideoProps, SessionEvents, VideoSessionProps } from './types';

export type { Participant, RemoteStream, VideoSessionHandle } from './types';

const Call = createContext<{ session?: Session; streams: RemoteStream[] }>({ streams: [] });

export function VideoSession({ ref, apiKey, sessionId, token, style, children, ...given }: VideoSessionProps) {
  const [session, setSession] = useState<Session>();
  const { streams, add, remove } = useStreams();
  const events = useEffectEvent(
    (): SessionEvents => ({
      ...given,
      onStreamCreated: (stream) => {
        add(stream);
        given.onStreamCreated?.(stream);
      },
      onStreamDestroyed: (stream) => {
        remove(stream);
        given.onStreamDestroyed?.(stream);
      },
    }),
  );

  useEffect(() => {
    const opened = new Session({ apiKey, sessionId, token }, events);
    setSession(opened);
    return () => opened.close();
  }, [apiKey, sessionId, token]);
  useImperativeHandle(ref, () => ({ signal: (type) => session?.signal(type) }));

  return (
    <Call value={{ session, streams }}>
      <View style={style ?? { flex: 1 }}>{children}</View>
    </Call>
  );
}

/** The member's own picture and sound. Undefined without a camera, or if the member refuses access. */
function useOwnMedia(camera: OwnVideoProps['camera']) {
  const [media, setMedia] = useState<MediaStream>();

  useEffect(() => {
    let isWanted = true;
    const opening = globalThis.navigator?.mediaDevices
      ?.getUserMedia({ audio: true, video: { facingMode: camera === 'front' ? 'user' : 'environment' } })
      .catch(() => undefined);
    void opening?.then((opened) => isWanted && setMedia(opened));
    return () => {
      isWanted = false;
      void opening?.then((opened) => {
        for (const track of opened?.getTracks() ?? []) track.stop();
      });
    };
  }, [camera]);
  return media;
}

export function OwnVideo({ audio, video, camera, style }: OwnVideoProps) {
  const { session } = use(Call);
  const media = useOwnMedia(camera);

  useEffect(() => {
    for (const track of media?.getTracks() ?? []) track.enabled = track.kind === 'audio' ? audio : video;
    session?.publish(media);
    session?.announce({ hasVideo: video });
  }, [session, media, audio, video]);
  useEffect(() => () => session?.announce(null), [session]);

  return <Screen source={media} muted mirrored={camera === 'front'} style={style} testID="own-video" />;
}

export function RemoteVideo({ shownStreamId, style, onVideoChange, onInterrupted }: RemoteVideoProps) {
  const { session, streams } = use(Call);

  useEffect(() => {
    const watcher = { onVideoChange, onInterrupted };
    session?.watchers.add(watcher);
    return () => void session?.watchers.delete(watcher);
  }, [session, onVideoChange, onInterrupted]);

  return streams.map((stream) => (
    <Screen
      key={stream.id}
      source={session?.sourceOf(stream)}
      {...(stream.id === shownStreamId ? { style, testID: 'remote-video' } : { style: unseen })}
    />
  ));
}
