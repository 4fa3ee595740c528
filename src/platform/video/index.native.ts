import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { createElement, useRef } from 'react';
import type { VideoPlayerProps } from './types';

export const VideoPlayer = ({ uri, startAt = 0, onProgress, onError, style }: VideoPlayerProps) => {
  const isPlaced = useRef(false);
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25;
  });

  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'error') onError?.(new Error(error?.message));
    if (status !== 'readyToPlay' || isPlaced.current) return;
    isPlaced.current = true;
    player.currentTime = startAt;
    player.play();
  });
  // Before the video stands at its start the player reports 0, which is no progress.
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (isPlaced.current && player.playing) onProgress?.(currentTime);
  });

  return createElement(VideoView, { player, style, contentFit: 'contain', fullscreenOptions: { enable: false } });
};
