import { useRef } from 'react';
import { getCurrentCall } from '../calls/currentCall';
import { isCallLive } from '../calls/liveCalls';
import { reportCrash } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { isSessionLocked } from '../core/member/slice';
import { store } from '../core/store';
import { useAppStateActions } from '../ui/hooks';

/** Long enough to look at another application and then return to the rating. */
const AWAY_MS = 60_000;

/**
 * A call, its waiting room, its summary and its rating also show in a locked session. So they close if somebody returns
 * to the application after a longer time, because that may not be the member.
 */
export function useLeftCall(close: () => void) {
  const leftAt = useRef(0);
  const closeIfOver = async () => {
    // `getCurrentCall` also forgets the credentials of a call that the member left long ago.
    const isOver = !isCallLive() && !(await getCurrentCall());
    if (isOver && isSessionLocked(store.getState())) close();
  };
  useAppStateActions({
    onBackground: () => {
      leftAt.current = newDateTime();
    },
    onForeground: () => {
      const isLate = newDateTime() - leftAt.current > AWAY_MS;
      if (isLate) closeIfOver().catch(reportCrash);
    },
  });
}
