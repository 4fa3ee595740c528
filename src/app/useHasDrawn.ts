import { useEffect, useState } from 'react';

/** False in the first drawing. Draw little then, so that something shows soon. */
export function useHasDrawn(): boolean {
  const [hasDrawn, setHasDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasDrawn(true), 0);
    return () => clearTimeout(timer);
  }, []);
  return hasDrawn;
}
