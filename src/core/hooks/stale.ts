import { useEffect, useEffectEvent } from 'react';
import type { Talvez } from '../types';

/** Loads the data again. Gives false if that has to be repeated. */
type Reload = () => boolean | Promise<boolean>;

const watchers = new Set<(idFuncionalidade: string) => void>();

/**
 * First the result's screen opens and the form's screens close, so that those don't load. Covered screens load when the
 * member returns to them.
 */
const DELAY_MS = 100;
const RETRY_MS = 5000;

/** Makes every screen of this functionality load again, because a sending has changed its data. */
export function markStale(idFuncionalidade: string) {
  for (const watcher of watchers) watcher(idFuncionalidade);
}

/**
 * Calls `prepare` when the functionality's data have changed, and shortly afterwards the function that it returned.
 * That one is repeated until it gives true or the screen closes.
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
