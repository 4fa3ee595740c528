import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useEffect, useEffectEvent, useState } from 'react';
import { appState } from '../../platform/appState';
import { spread } from '../helpers/pause';
import { validateInternetConnection } from '../http';
import type { Talvez } from '../types';
import { watchReturns } from './returns';

// What a screen shows is stale once something that was sent may have changed it, after a longer absence, and once a renewed
// login has brought other people or contracts.

const watchers = new Set<(idFuncionalidade?: string) => void>();

/** Says that a functionality's data are stale; without an id, that all data are. */
export function markStale(idFuncionalidade?: string) {
  for (const watcher of [...watchers]) watcher(idFuncionalidade);
}

const LONG_ABSENCE_MS = 60_000;

watchReturns((msAway) => {
  if (msAway > LONG_ABSENCE_MS) markStale();
});

/** Calls `onStale` whenever the functionality's data become stale. */
export function useWhenStale(idFuncionalidade: Talvez<string>, onStale: () => void) {
  const watcher = useEffectEvent((changed?: string) => {
    if (changed === undefined || changed === idFuncionalidade) onStale();
  });
  useEffect(() => {
    const own = (changed?: string) => watcher(changed);
    watchers.add(own);
    return () => void watchers.delete(own);
  }, []);
}

type Screen = ContextType<typeof NavigationContext>;

const isSeen = (screen: Screen) => appState.current() === 'active' && (!screen || screen.isFocused());

/** Calls `run` once: now, or as soon as the member sees the screen. The returned function cancels this. */
function whenSeen(screen: Screen, run: () => void): () => void {
  const stops = [appState.subscribe(check), screen?.addListener('focus', check)];
  const stop = () => {
    for (const stopOne of stops) stopOne?.();
  };
  function check() {
    if (!isSeen(screen)) return;
    stop();
    run();
  }
  check();
  return stop;
}

/** A quick answer shows no sign. */
const SIGN_MS = 500;

/** Whether a screen should say that it is renewing stale data: once the member has seen them for a moment. */
function useSign(screen: Screen, isStale: boolean) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (!isStale) return;
    let timer: ReturnType<typeof setTimeout>;
    const stopWaiting = whenSeen(screen, () => {
      timer = setTimeout(() => setDue(true), SIGN_MS);
    });
    return () => {
      stopWaiting();
      clearTimeout(timer);
      setDue(false);
    };
  }, [screen, isStale]);
  return isDue;
}

/** By then a sending's result has opened and its form has closed, or a picked period has begun to load. */
const DELAY_MS = 100;
const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

/**
 * Calls `renew` once the member sees stale data, and again until `staleSince` is null. Another value of it begins this
 * anew. Gives whether the screen should say that it is renewing them.
 */
export function useRenewal(staleSince: number | null, renew: () => Promise<void>) {
  const screen = use(NavigationContext);
  // The effect below may still have to end after the data have arrived.
  const attempt = useEffectEvent(async () => (staleSince === null ? undefined : renew()));

  useEffect(() => {
    if (staleSince === null) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    let stopWaiting = whenSeen(screen, () => {
      timer = setTimeout(() => tryFor(RETRY_MS), DELAY_MS);
    });

    async function tryFor(pause: number) {
      await attempt();
      if (isOver) return;
      // A server in trouble isn't asked too often.
      const next = validateInternetConnection() ? Math.min(pause * 2, LONGEST_RETRY_MS) : RETRY_MS;
      timer = setTimeout(() => {
        stopWaiting = whenSeen(screen, () => void tryFor(next));
      }, spread(pause));
    }

    return () => {
      isOver = true;
      stopWaiting();
      clearTimeout(timer);
    };
  }, [screen, staleSince]);

  return useSign(screen, staleSince !== null);
}
