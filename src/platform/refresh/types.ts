import type { ReactNode } from 'react';

/** What a list or a scroll view takes as its `refreshControl`. */
export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  color?: string;
  /** The scroll view itself, where the control has to be drawn around it. */
  children?: ReactNode;
}
