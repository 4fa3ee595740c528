import type { StyleProp, ViewStyle } from 'react-native';

export type VideoOrientation = 'portrait' | 'landscape';

/** The platform's player with its controls. */
export interface VideoPlayerProps {
  uri: string;
  /** Seconds into the video at which it starts, read once it has loaded. */
  startAt?: number;
  /** Waits for its play button. Otherwise it starts by itself. */
  startPaused?: boolean;
  /** Offers the platform's own full-screen button. */
  nativeFullscreen?: boolean;
  /** Set while the video fills the whole window, held this way. It hides the system's bars. */
  fullscreen?: VideoOrientation;
  /** The member has brought the bars back, as by a browser's escape key. */
  onFullscreenLost?: () => void;
  /** Tells the picture's orientation once it has loaded. */
  onOrientation?: (orientation: VideoOrientation) => void;
  /** The playback time in seconds, about four times a second while it plays. */
  onProgress?: (seconds: number) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
