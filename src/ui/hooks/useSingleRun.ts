import { useRef, useState } from 'react';

/** Runs an action for a button: a second tap while it runs does nothing. */
export function useSingleRun(action: () => Promise<void>) {
  const busy = useRef(false);
  const [running, setRunning] = useState(false);

  const run = async () => {
    if (busy.current) return;
    busy.current = true;
    setRunning(true);
    try {
      await action();
    } finally {
      busy.current = false;
      setRunning(false);
    }
  };
  return { running, run };
}
