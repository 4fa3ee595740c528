import { useEffect, useEffectEvent } from 'react';

export interface PanelProps {
  /** One of `EnumMeetingType`: whether the panel stands under a call or in the waiting room. */
  meetingType: number;
  /** For a host that waits until the panel has loaded. */
  callbackLoading?: (loading: boolean) => void;
  /** Told whether the sheet is expanded. */
  callbackDetalheFullScreen?: (expanded: boolean) => void;
}

export function useLoadingReport(loading: boolean, callback: PanelProps['callbackLoading']) {
  const report = useEffectEvent((now: boolean) => callback?.(now));
  useEffect(() => void report(loading), [loading]);
}
