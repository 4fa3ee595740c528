import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** What the member is filling in, for the question before it closes. A "rating" belongs to a call's last screens. */
type Kind = 'request' | 'form' | 'rating';

interface Flow {
  kind: Kind;
  /** The screen that loses the entries when it closes. */
  routeKey?: string;
  isBegun: () => boolean;
}

const flows = new Set<Flow>();

/** For a screen whose entries are lost when it closes. `isBegun` says whether there are any. */
export function useUnsent(kind: Kind, isBegun: () => boolean) {
  const isBegunNow = useEffectEvent(isBegun);
  const routeKey = use(NavigationRouteContext)?.key;
  useEffect(() => {
    const flow = { kind, routeKey, isBegun: () => isBegunNow() };
    flows.add(flow);
    return () => void flows.delete(flow);
  }, [kind, routeKey]);
}

/** Whether the member has entered something without sending it. A rating closes with its call, and doesn't count. */
export const isSomethingUnsent = () => [...flows].some(({ kind, isBegun }) => kind !== 'rating' && isBegun());

/** What would be lost if the screens closed for which `closes` gives true. Undefined if nothing would. */
export function findUnsent(closes: (routeKey: string) => boolean): Kind | undefined {
  const lost = [...flows].filter(({ routeKey, isBegun }) => routeKey !== undefined && closes(routeKey) && isBegun());
  // The forms of a request count as well.
  return lost.find(({ kind }) => kind === 'request')?.kind ?? lost[0]?.kind;
}
