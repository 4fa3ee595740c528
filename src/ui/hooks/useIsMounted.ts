import { useCallback, useEffect, useRef } from 'react';

/** For what follows an answer: tells whether the component is still there. */
export function useIsMounted(): () => boolean {
  const mounted = useRef(true);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  return useCallback(() => mounted.current, []);
}
