import { useEffect, useEffectEvent } from 'react';

/** Runs once `isArmed` has been true for the whole delay. Cancelled when the component closes. */
export function useTimeout(isArmed: boolean, delayMs: number, action: () => void) {
  const fire = useEffectEvent(action);

  useEffect(() => {
    if (!isArmed) return;
    const timer = setTimeout(() => fire(), delayMs);
    return () => clearTimeout(timer);
  }, [isArmed, delayMs]);
}
