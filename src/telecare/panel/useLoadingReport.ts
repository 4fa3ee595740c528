import { useEffect, useEffectEvent } from 'react';
import type { PanelProps } from './types';

export function useLoadingReport(loading: boolean, callback: PanelProps['callbackLoading']) {
  const report = useEffectEvent((now: boolean) => callback?.(now));
  useEffect(() => void report(loading), [loading]);
}
