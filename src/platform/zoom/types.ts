import type { ReactNode } from 'react';

/**
 * Fills its parent, with the content in the middle. A pinch or a double tap zooms. Until then, a drag moves the list
 * around the view.
 */
export interface ZoomViewProps {
  contentWidth: number;
  contentHeight: number;
  /** False resets the zoom and prevents a new one, but `onTap` still works. Default true. */
  enabled?: boolean;
  /** A single tap. Called once it is clear that it isn't a double tap. */
  onTap?: () => void;
  /** Called when the content becomes larger than at first, and when it is back at its first size. */
  onZoomedChange?: (zoomed: boolean) => void;
  /**
   * The member has dragged zoomed content 100 points or more past its edge: 1 towards the next page, -1 the previous.
   */
  onDragPastEdge?: (step: 1 | -1) => void;
  accessibilityLabel?: string;
  /** A picture that takes its size from its parent. */
  children: ReactNode;
}
