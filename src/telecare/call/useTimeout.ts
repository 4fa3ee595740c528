import { useEffect, useEffectEvent } from 'react';

/** Runs once `isArmed` has held for the whole delay. The timer goes with its component. */
export function useTimeout(isArmed: boolean, delayMs: number, action: () => void) {
  const fire = useEffectEvent(action);

  useEffect(() => {
    if (!isArmed) return;
    const timer = setTimeout(() => fire(), delayMs);
    return () => clearTimeout(timer);
  }, [isArmed, delayMs]);
}
