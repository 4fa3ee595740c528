import { useRef } from 'react';
import { getCurrentCall } from '../calls/currentCall';
import { isCallLive } from '../calls/liveCalls';
import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { isSessionLocked } from '../core/member/slice';
import { store } from '../core/store';
import { useAppStateActions } from '../ui/hooks';

/** Long enough for a look at another application, from which the member returns to their rating. */
const AWAY_MS = 60_000;

/**
 * A call and what follows it (the summary, the rating, the waiting room) show in a locked session too. They close when
 * somebody returns to the application after a while, who may not be the member.
 */
export function useLeftCall(close: () => void) {
  const leftAt = useRef(0);
  const closeIfOver = async () => {
    if (!isCallLive() && !(await getCurrentCall())) close();
  };
  useAppStateActions({
    onBackground: () => {
      leftAt.current = newDateTime();
    },
    onForeground: () => {
      const isLate = newDateTime() - leftAt.current > AWAY_MS;
      if (isLate && isSessionLocked(store.getState())) closeIfOver().catch(reportCrash);
    },
  });
}
