import { useEffect, useEffectEvent } from 'react';

/** The member is asked before a request closes. Any other form only keeps the application from exiting by itself. */
type Kind = 'request' | 'form';

const flows = new Map<() => boolean, Kind>();

/** For a screen that loses the member's entries when it closes. */
export function useUnsent(kind: Kind, isBegun: () => boolean) {
  const isBegunNow = useEffectEvent(isBegun);
  useEffect(() => {
    const flow = () => isBegunNow();
    flows.set(flow, kind);
    return () => void flows.delete(flow);
  }, [kind]);
}

/** Whether the member has entered something, of this kind if one is named, and not sent it yet. */
export const isSomethingUnsent = (kind?: Kind) =>
  [...flows].some(([isBegun, own]) => (kind ?? own) === own && isBegun());
