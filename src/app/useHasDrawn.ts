import { useEffect, useState } from 'react';

/** False for the first drawing, which is kept small so that it comes soon. */
export function useHasDrawn(): boolean {
  const [hasDrawn, setHasDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasDrawn(true), 0);
    return () => clearTimeout(timer);
  }, []);
  return hasDrawn;
}
