import { useEffect, useEffectEvent } from 'react';
import type { Talvez } from '../types';

const watchers = new Set<(idFuncionalidade: string) => void>();

/** By then a result has drawn over its screen, which will load at the return. */
const DELAY_MS = 100;

/** Something that the member sent has changed this functionality's data: whatever shows them loads again. */
export function markStale(idFuncionalidade: string) {
  setTimeout(() => {
    for (const watcher of watchers) watcher(idFuncionalidade);
  }, DELAY_MS);
}

export function useReloadWhenStale(idFuncionalidade: Talvez<string>, reload: () => unknown) {
  const onChange = useEffectEvent((changed: string) => void (changed === idFuncionalidade && reload()));

  useEffect(() => {
    const watcher = (changed: string) => onChange(changed);
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, []);
}
