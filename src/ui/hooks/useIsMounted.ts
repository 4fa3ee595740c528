import { useCallback, useEffect, useRef } from 'react';

/** Tells whether the component is still mounted, such as when an answer arrives. */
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
