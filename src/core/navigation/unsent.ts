import { useEffect, useEffectEvent } from 'react';

const flows = new Set<() => boolean>();

/** For a flow that loses what the member entered when it closes. */
export function useUnsent(isBegun: () => boolean) {
  const isBegunNow = useEffectEvent(isBegun);
  useEffect(() => {
    const flow = () => isBegunNow();
    flows.add(flow);
    return () => void flows.delete(flow);
  }, []);
}

/** Whether the member has entered something that nobody has got yet. */
export const isSomethingUnsent = () => [...flows].some((isBegun) => isBegun());
