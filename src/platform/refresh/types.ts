import type { ReactNode } from 'react';

/** For the `refreshControl` of a list or a scroll view. */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  color?: string;
  /** The scroll view itself, which the browser version draws inside the control. */
  children?: ReactNode;
}
