import { useEffect, useEffectEvent } from 'react';

export interface PanelProps {
  /** One of `EnumMeetingType`: whether the panel is part of a call or of the waiting room. */
  meetingType: number;
  /** Whether the waiting room's own record is open. Then an appointment that is over only by its hour doesn't close it. */
  isRoomOpen?: boolean;
  /** Called when loading begins and ends, for a screen that waits for the panel. */
  callbackLoading?: (loading: boolean) => void;
  /** Called when the panel is expanded or collapsed. */
  callbackDetalheFullScreen?: (expanded: boolean) => void;
}

export function useLoadingReport(loading: boolean, callback: PanelProps['callbackLoading']) {
  const report = useEffectEvent((now: boolean) => callback?.(now));
  useEffect(() => void report(loading), [loading]);
}
