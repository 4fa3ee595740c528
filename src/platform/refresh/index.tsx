/*
 * Colors the system's refresh control: iOS reads `tintColor`, Android the list in `colors`.
 */
import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './types';

export const PullToRefresh = ({ color, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} tintColor={color} colors={color ? [color] : undefined} />
);
