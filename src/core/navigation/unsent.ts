import { useEffect, useEffectEvent } from 'react';

/** Of a request that closes the member is asked first; another form just must not go with the process. */
type Kind = 'request' | 'form';

const flows = new Map<() => boolean, Kind>();

/** For what loses the member's entries when it closes. */
export function useUnsent(kind: Kind, isBegun: () => boolean) {
  const isBegunNow = useEffectEvent(isBegun);
  useEffect(() => {
    const flow = () => isBegunNow();
    flows.set(flow, kind);
    return () => void flows.delete(flow);
  }, [kind]);
}

/** Whether the member has entered something, or something of this kind, that nobody has got yet. */
export const isSomethingUnsent = (kind?: Kind) =>
  [...flows].some(([isBegun, own]) => (kind ?? own) === own && isBegun());
