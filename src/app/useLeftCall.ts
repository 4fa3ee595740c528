import { useEffect, useEffectEvent } from 'react';
import { getCurrentCall } from '../calls/currentCall';
import { hasVideoBegun } from '../calls/liveCalls';
import { reportCrash } from '../core/crash';
import { watchReturns } from '../core/hooks/returns';
import { isSessionLocked } from '../core/member/slice';
import { store } from '../core/store';

/** Long enough to look at another application and then return to the rating. */
const AWAY_MS = 60_000;

/**
 * A call, its waiting room, its summary and its rating also show in a locked session. So they close if somebody returns
 * to the application after a longer time, because that may not be the member.
 */
export function useLeftCall(close: () => void) {
  const closeIfOver = useEffectEvent(async () => {
    // `getCurrentCall` also forgets the credentials of a call that the member left long ago.
    const isOver = !hasVideoBegun() && !(await getCurrentCall());
    if (isOver && isSessionLocked(store.getState())) close();
  });
  useEffect(() => watchReturns((msAway) => void (msAway > AWAY_MS && closeIfOver().catch(reportCrash))), []);
}
