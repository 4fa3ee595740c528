import type { StyleProp, ViewStyle } from 'react-native';

export type VideoOrientation = 'portrait' | 'landscape';

/** The platform's player with its controls. */
export interface VideoPlayerProps {
  uri: string;
  /** Seconds into the video at which it starts, read once it has loaded. */
  startAt?: number;
  /** The video waits until the member presses play. Otherwise it starts by itself. */
  startPaused?: boolean;
  /** Offers the platform's own full-screen button. */
  nativeFullscreen?: boolean;
  /**
   * Set while the video fills the whole window: the orientation in which the phone is held. Hides the system's bars.
   */
  fullscreen?: VideoOrientation;
  /** The member has left the full screen by the system's means, such as a browser's escape key. */
  onFullscreenLost?: () => void;
  /** Gets the video's orientation once it has loaded. */
  onOrientation?: (orientation: VideoOrientation) => void;
  /** The playback time in seconds, about four times a second while it plays. */
  onProgress?: (seconds: number) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
