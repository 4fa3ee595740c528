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
  /** Android. */
  zoom?: number;
  /** iOS. */
  altitude?: number;
}

/** What a reference to the map can do. */
export interface MapHandle {
  animateCamera(camera: Camera, options?: { duration?: number }): void;
  animateToRegion(region: Region, duration?: number): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The part that is shown; a new value moves the map. Without it the map shows its own default. */
  region?: Region;
  /** The height of what lies over the map's lower edge: the region and the camera's centre keep above it. */
  bottomInset?: number;
  /** Needs the permission for the position; without it nothing shows. */
  showsUserLocation?: boolean;
  /** An indicator until the map has loaded. */
  loadingEnabled?: boolean;
  /** Draws the map once, as a picture. */
  cacheEnabled?: boolean;
  onReady?: () => void;
  /** The part shown after a move has ended. */
  onRegionChange?: (region: Region) => void;
  /** `MapMarker`s. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface MapMarkerProps {
  coordinate: Coordinates;
  /**
   * The point of the drawing that stands on the coordinate, from {0, 0} (top left) to {1, 1}; the middle of the lower
   * edge unless given. Apple's maps always take the centre.
   */
  anchor?: { x: number; y: number };
  /** Lies flat on the map when it turns. */
  flat?: boolean;
  /** Colour of the standard pin, which stands where there is no drawing. */
  pinColor?: string;
  /** False: the drawing is taken once and its later changes are not shown. */
  tracksViewChanges?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** The drawing. */
  children?: ReactNode;
}
