import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { useIsInFront } from '../modal/useIsInFront';
import type { VideoPlayerProps } from './types';

export type { VideoOrientation } from './types';

/** Asks for the whole screen and its orientation. If the browser refuses, the video fills only the window. */
function useWholeScreen({ fullscreen, onFullscreenLost }: VideoPlayerProps) {
  const onChange = useEffectEvent(() => !document.fullscreenElement && onFullscreenLost?.());
  useEffect(() => {
    if (!fullscreen || !globalThis.document?.fullscreenEnabled) return;
    document.documentElement
      .requestFullscreen()
      .then(() => screen.orientation.lock(fullscreen))
      .catch(() => undefined);
    const listener = () => onChange();
    document.addEventListener('fullscreenchange', listener);
    return () => {
      document.removeEventListener('fullscreenchange', listener);
      document.exitFullscreen().catch(() => undefined);
    };
  }, [fullscreen]);
}

export function VideoPlayer(props: VideoPlayerProps) {
  const { uri, startAt = 0, startPaused, nativeFullscreen, onOrientation, onProgress, onError, style } = props;
  useWholeScreen(props);
  const video = useRef<HTMLVideoElement>(null);
  const isInFront = useIsInFront();
  // Pauses behind another screen, such as a call's.
  useEffect(() => {
    if (!isInFront) video.current?.pause();
  }, [isInFront]);
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: the address names the video alone */}
      <video
        ref={video}
        src={uri}
        autoPlay={!startPaused}
        controls
        controlsList={nativeFullscreen ? undefined : 'nofullscreen'}
        onLoadedMetadata={({ currentTarget }) => {
          currentTarget.currentTime = startAt;
          onOrientation?.(currentTarget.videoHeight > currentTarget.videoWidth ? 'portrait' : 'landscape');
        }}
        onTimeUpdate={({ currentTarget }) => !currentTarget.paused && onProgress?.(currentTarget.currentTime)}
        onError={() => onError?.(new Error('The video cannot be played.'))}
        style={{ flex: 1, minHeight: 0, objectFit: 'contain', width: '100%' }}
      />
    </View>
  );
}
