import { useEffect, useState } from 'react';

const secondsUntil = (endsAt: number) => Math.max(0, Math.ceil((endsAt - Date.now()) / 1000));

/** Counts down to a moment. Each tick reads the clock, so that time spent asleep counts too. */
export function useSecondsLeft(endsAt = 0) {
  const [, redraw] = useState(0);
  const seconds = secondsUntil(endsAt);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      redraw(secondsUntil(endsAt));
      const left = endsAt - Date.now();
      if (left > 0) timer = setTimeout(tick, left % 1000 || 1000);
    };
    tick();
    return () => clearTimeout(timer);
  }, [endsAt]);

  return seconds;
}
