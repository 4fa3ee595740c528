import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { createElement, useEffect, useRef } from 'react';
import type { VideoPlayerProps } from './types';

export function VideoPlayer({ uri, startAt = 0, onProgress, onError, style }: VideoPlayerProps) {
  // The player stays when the address changes.
  const placed = useRef<string>(null);
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });

  const begin = () => {
    if (placed.current === uri) return;
    placed.current = uri;
    player.currentTime = startAt;
    player.play();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new player may be ready before anybody listens to it
  useEffect(() => {
    if (player.status === 'readyToPlay') begin();
  }, [player]);
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(new Error(error?.message));
    if (status === 'readyToPlay') begin();
  });
  // Before the video stands at its start the player reports 0, which is no progress.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (placed.current === uri && player.playing) onProgress?.(currentTime);
  });

  return createElement(VideoView, { player, style, contentFit: 'contain', fullscreenOptions: { enable: false } });
}
