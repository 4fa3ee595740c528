import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * Fills the room that it is given, with its content in the middle. A pinch or a double tap zooms, and the content stays
 * within the borders. Until it is zoomed a drag belongs to the list around it.
 */
export interface ZoomViewProps {
  contentWidth: number;
  contentHeight: number;
  /** 10 unless given. */
  maxZoom?: number;
  /** False resets the zoom and allows no new one, but taps still count. True unless given. */
  enabled?: boolean;
  /** A single tap, once it is clear that no second one follows. */
  onTap?: () => void;
  /** It has grown beyond its first size, or is back at it. */
  onZoomedChange?: (zoomed: boolean) => void;
  /** The zoomed content was let go 100 points or more past its edge: 1 towards the next page, -1 the previous one. */
  onDragPastEdge?: (step: 1 | -1) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
