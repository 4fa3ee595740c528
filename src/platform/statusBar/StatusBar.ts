/*
 * Works out one status bar from what the components in front ask for. Each adds its props to a
 * shared list through `change` and takes them out on leaving; `change` then tells the watchers,
 * which read `currentBar`.
 */
import { useEffect } from 'react';
import { useIsInFront } from '../modal/useIsInFront';
import type { StatusBarProps } from './types';

let drawn: StatusBarProps[] = [];
let bar: Required<StatusBarProps> = { barStyle: 'dark-content', hidden: false };
const watchers = new Set<() => void>();

function change(next: StatusBarProps[]) {
  drawn = next;
  const barStyle = drawn.findLast((props) => props.barStyle)?.barStyle ?? 'dark-content';
  // One entry with `hidden` is enough, wherever it stands in the list, while the style comes from
  // the last that gives one.
  bar = { barStyle, hidden: drawn.some(({ hidden }) => hidden) };
  for (const tell of watchers) tell();
}

export const currentBar = () => bar;

export function watchBar(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

/** Changes the phone's status bar while its screen is in front. Of several, the one that came last decides. */
export function StatusBar({ barStyle, hidden }: StatusBarProps) {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    const own = { barStyle, hidden };
    change([...drawn, own]);
    // Compares by identity, so another screen's equal props stay.
    return () => change(drawn.filter((other) => other !== own));
  }, [isInFront, barStyle, hidden]);
  return null;
}
