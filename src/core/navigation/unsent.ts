import { useEffect, useEffectEvent } from 'react';

/** Before a "request" closes, the member is asked. A "form" only prevents the application from exiting by itself. */
type Kind = 'request' | 'form';

const flows = new Map<() => boolean, Kind>();

/** For a screen whose entries are lost when it closes. `isBegun` says whether there are any. */
export function useUnsent(kind: Kind, isBegun: () => boolean) {
  const isBegunNow = useEffectEvent(isBegun);
  useEffect(() => {
    const flow = () => isBegunNow();
    flows.set(flow, kind);
    return () => void flows.delete(flow);
  }, [kind]);
}

/** Whether the member has entered something without sending it. With a `kind`, only that kind counts. */
export const isSomethingUnsent = (kind?: Kind) =>
  [...flows].some(([isBegun, own]) => (kind ?? own) === own && isBegun());
