import { useEventListener } from 'expo';
import { type VideoPlayer as Player, useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { toSecure } from '../http/toSecure';
import { useIsInFront } from '../modal';
import { StatusBar } from '../statusBar';
import type { VideoPlayerProps } from './types';

export type { VideoOrientation } from './types';

/** Phones store an upright recording turned on its side. The track has the stored size, a frame the size as seen. */
async function measure(player: Player) {
  const stored = (player.videoTrack ?? player.availableVideoTracks[0])?.size;
  const [frame] = await player.generateThumbnailsAsync([0]).catch(() => []);
  if (!frame) return stored;
  const { width, height } = frame;
  frame.release();
  return { width, height };
}

export function VideoPlayer(props: VideoPlayerProps) {
  const {
    uri,
    startAt = 0,
    startPaused,
    nativeFullscreen = false,
    fullscreen,
    onOrientation,
    onProgress,
    onError,
    style,
  } = props;
  // The address of the video that has been moved to its start position. A new address keeps the same player.
  const placed = useRef<string>(null);
  const view = useRef<VideoView>(null);
  const isInFront = useIsInFront();
  const player = useVideoPlayer(toSecure(uri), (created) => {
    created.timeUpdateEventInterval = 0.25;
  });

  const begin = () => {
    if (placed.current === uri) return;
    placed.current = uri;
    player.currentTime = startAt;
    if (!startPaused && isInFront) player.play();
    if (!onOrientation) return;
    void measure(player).then((size) => size && onOrientation(size.height > size.width ? 'portrait' : 'landscape'));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new player may be ready before anybody listens to it
  useEffect(() => {
    if (player.status === 'readyToPlay') begin();
  }, [player]);
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(new Error(error?.message));
    if (status === 'readyToPlay') begin();
  });
  // Before the video is at its start position the player reports 0, which must not count as progress.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (placed.current === uri && player.playing) onProgress?.(currentTime);
  });

  // Behind another screen, such as a call's, the sound would disturb, and iOS's own full screen would cover that
  // screen.
  useEffect(() => {
    if (isInFront) return;
    player.pause();
    if (nativeFullscreen) void view.current?.exitFullscreen();
  }, [isInFront, player, nativeFullscreen]);

  return (
    <>
      <VideoView
        ref={view}
        player={player}
        style={style}
        contentFit="contain"
        fullscreenOptions={{ enable: nativeFullscreen }}
      />
      {fullscreen && <StatusBar hidden />}
    </>
  );
}
