import { useEffect, useEffectEvent } from 'react';
import type { Talvez } from '../types';

/** Loads again, and says whether that is settled. */
type Reload = () => boolean | Promise<boolean>;

const watchers = new Set<(idFuncionalidade: string) => void>();

/** The result's screen opens first and closes the steps behind it. What it covers loads when the member returns. */
const DELAY_MS = 100;
const RETRY_MS = 5000;

/** For a sending that has changed this functionality's data: every screen that shows them loads again. */
export function markStale(idFuncionalidade: string) {
  for (const watcher of watchers) watcher(idFuncionalidade);
}

/**
 * `prepare` runs when the data change. The function that it returns runs a moment later, and again until it has settled
 * or the screen closes.
 */
export function useReloadWhenStale(idFuncionalidade: Talvez<string>, prepare: () => Reload) {
  const onChange = useEffectEvent((changed: string) => changed === idFuncionalidade && prepare());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let isOpen = true;
    const watcher = (changed: string) => {
      const reload = onChange(changed);
      if (!reload) return;
      const attempt = async () => {
        const isSettled = await reload();
        if (isOpen && !isSettled) timer = setTimeout(attempt, RETRY_MS);
      };
      clearTimeout(timer);
      timer = setTimeout(attempt, DELAY_MS);
    };
    watchers.add(watcher);
    return () => {
      isOpen = false;
      clearTimeout(timer);
      watchers.delete(watcher);
    };
  }, []);
}
