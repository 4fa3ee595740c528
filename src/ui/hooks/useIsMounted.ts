import { useCallback, useEffect, useRef } from 'react';

/** Gives a function that tells whether the component is still mounted, for example when an answer arrives. */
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
