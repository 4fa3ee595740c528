import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

const DELAY_MS = 2000;

/** Runs a scroll shortly after a list has opened; gives the function that calls it off. */
export function useOpeningScroll(scroll: () => void) {
  const run = useEffectEvent(scroll);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    timer.current = setTimeout(() => run(), DELAY_MS);
    return () => clearTimeout(timer.current);
  }, []);
  return useCallback(() => clearTimeout(timer.current), []);
}
