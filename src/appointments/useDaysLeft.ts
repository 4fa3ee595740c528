import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Loading } from '../core/hooks/useLoad';
import type { Talvez } from '../core/types';
import { unlessOver } from './clock';

/**
 * Loads free times as at the start if their first day is over when the member returns. Only that day came with its
 * times, so without an answer there is nothing left to offer.
 */
export function useDaysLeft(
  days: Talvez<{ data?: string }[]>,
  { isStale, fetchData }: Pick<Loading<unknown>, 'isStale' | 'fetchData'>,
) {
  const isSeen = useIsFocused();
  const isOver = isSeen && isStale && Boolean(days?.length) && !unlessOver(days?.[0].data);
  const load = useEffectEvent(fetchData);
  useEffect(() => {
    if (isOver) void load();
  }, [isOver]);
}
