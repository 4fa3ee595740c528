import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

interface Camera {
  center: Coordinates;
  heading?: number;
  pitch?: number;
  /** Android only. */
  zoom?: number;
  /** iOS only. */
  altitude?: number;
}

/** What a reference to the map can do. */
export interface MapHandle {
  animateCamera(camera: Camera, options?: { duration?: number }): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The visible part; a new value moves the map. Without it the map begins at its own default. */
  region?: Region;
  /** Height of whatever covers the map's lower edge. The region and the camera's centre stay above that. */
  bottomInset?: number;
  /** Shows where the member is, if the permission for the position was granted. */
  showsUserLocation?: boolean;
  /** An indicator until the map has loaded. */
  loadingEnabled?: boolean;
  /** If false, a swipe isn't for the map, but for the page around it. */
  scrollEnabled?: boolean;
  /** Draws the map once, as a picture. */
  cacheEnabled?: boolean;
  onReady?: () => void;
  /** `MapMarker`s. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export interface MapMarkerProps {
  coordinate: Coordinates;
  /**
   * The point of the drawing that stands on the coordinate, from {0, 0} (top left) to {1, 1}; the middle of the lower
   * edge unless given. Apple's maps always take the centre.
   */
  anchor?: { x: number; y: number };
  /** Turns with the map, as if painted on it. */
  flat?: boolean;
  /** Colour of the standard pin, which shows if the marker has no drawing. */
  pinColor?: string;
  /** If false, later changes to the drawing don't show. */
  tracksViewChanges?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  /** The drawing. */
  children?: ReactNode;
}
