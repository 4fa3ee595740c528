import { use, useEffect } from 'react';
import { InCallContext } from '../alert';
import { whenNoCallIsOpen } from './roots';

const sendings = new Set<object>();

/**
 * Notes a sending until the member can see its outcome, which a call may cover at first. Sendings of the call's own
 * screens are not noted.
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

/** Whether the member has yet to learn what became of something that they have sent. */
export const isOutcomeAwaited = () => sendings.size > 0;
