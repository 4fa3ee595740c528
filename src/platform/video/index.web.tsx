import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

export const VideoPlayer = ({ uri, startAt = 0, onProgress, onError, style }: VideoPlayerProps) => (
  <View style={style}>
    {/* biome-ignore lint/a11y/useMediaCaption: the address names the video alone */}
    <video
      src={uri}
      autoPlay
      controls
      controlsList="nofullscreen"
      onLoadedMetadata={({ currentTarget }) => {
        currentTarget.currentTime = startAt;
      }}
      onTimeUpdate={({ currentTarget }) => !currentTarget.paused && onProgress?.(currentTarget.currentTime)}
      onError={() => onError?.(new Error('The video cannot be played.'))}
      style={{ flex: 1, minHeight: 0, objectFit: 'contain', width: '100%' }}
    />
  </View>
);
