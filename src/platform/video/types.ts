import type { StyleProp, ViewStyle } from 'react-native';

/** The platform's player with its controls, without full-screen button; it starts by itself. */
export interface VideoPlayerProps {
  uri: string;
  /** Seconds into the video at which it starts, read once it has loaded. */
  startAt?: number;
  /** The playback time in seconds, about four times a second while it plays. */
  onProgress?: (seconds: number) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
}
