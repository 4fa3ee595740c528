import { useEffect, useEffectEvent } from 'react';
import type { Talvez } from '../types';

type Reload = () => unknown;

const watchers = new Set<(idFuncionalidade: string) => Reload | false>();

/** Lets the result's screen open first: it closes the steps behind it, and what it covers loads on the member's return. */
const DELAY_MS = 100;

/** Something that the member sent has changed this functionality's data: whatever shows them loads again. */
export function markStale(idFuncionalidade: string) {
  const reloads = [...watchers].map((watcher) => [watcher, watcher(idFuncionalidade)] as const);
  setTimeout(() => {
    for (const [watcher, reload] of reloads) if (reload && watchers.has(watcher)) reload();
  }, DELAY_MS);
}

/** `prepare` runs when the data change, and the function that it returns a moment later. */
export function useReloadWhenStale(idFuncionalidade: Talvez<string>, prepare: () => Reload) {
  const onChange = useEffectEvent((changed: string) => changed === idFuncionalidade && prepare());

  useEffect(() => {
    const watcher = (changed: string) => onChange(changed);
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, []);
}
