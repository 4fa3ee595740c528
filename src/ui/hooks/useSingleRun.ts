import { useRef, useState } from 'react';

/** Runs an action for a button. Ignores further taps while it runs. */
export function useSingleRun<Given extends unknown[]>(action: (...given: Given) => Promise<void>) {
  const busy = useRef(false);
  const [running, setRunning] = useState(false);

  const run = async (...given: Given) => {
    if (busy.current) return;
    busy.current = true;
    setRunning(true);
    try {
      await action(...given);
    } finally {
      busy.current = false;
      setRunning(false);
    }
  };
  return { running, run };
}
