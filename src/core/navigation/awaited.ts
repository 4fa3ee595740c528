import { use, useEffect } from 'react';
import { InCallContext } from '../alert';
import { whenNoCallIsOpen } from './roots';

const sendings = new Set<object>();

/**
 * Counts a sending from its start until the member can see its outcome, which a call may cover for a while. Sendings of
 * the call's own screens aren't counted.
 */
export function useAwaited(sending: boolean) {
  const isInCall = use(InCallContext);
  useEffect(() => {
    if (!sending || isInCall) return;
    const own = {};
    sendings.add(own);
    return () => void whenNoCallIsOpen(() => sendings.delete(own));
  }, [sending, isInCall]);
}

/** Whether a sending still runs, or the member hasn't seen its outcome yet. */
export const isOutcomeAwaited = () => sendings.size > 0;
