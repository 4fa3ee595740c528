import type { ImageStyle, StyleProp } from 'react-native';

export type ImagePriority = 'high' | 'normal' | 'low';

export interface ImageSize {
  width: number;
  height: number;
}

export interface Images {
  /** Puts pictures into the disk cache, in the background; failures are not reported. */
  preload(addresses: readonly string[], priority?: ImagePriority): void;
  /** Empties the caches, since they may hold a member's pictures. */
  clear(): Promise<void>;
  /** The picture's natural size; rejects when it cannot be read. */
  size(address: string): Promise<ImageSize>;
}

/** A picture of an address, a data address or a local file, kept on disk under its address without a signature. */
export interface RemoteImageProps {
  uri: string;
  style?: StyleProp<ImageStyle>;
  /** How the picture fills its box; "cover" unless given. */
  contentFit?: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';
  priority?: ImagePriority;
  onLoadStart?: () => void;
  onLoad?: (size: ImageSize) => void;
  onError?: (failure: { error: string }) => void;
  /** Called after a success and after a failure. */
  onLoadEnd?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}
