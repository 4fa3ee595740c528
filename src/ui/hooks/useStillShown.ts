import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { isInFront } from '../../core/navigation/places';
import { useIsMounted } from './useIsMounted';

/**
 * Remembers what a screen shows at the moment, by its record where that can change. The returned function tells later
 * whether the member still looks at it.
 */
export function useStillShown(record?: string | number) {
  const { key } = useRoute();
  const isMounted = useIsMounted();
  const shown = useRef(record);
  useLayoutEffect(() => {
    shown.current = record;
  });

  return useCallback(() => {
    const remembered = shown.current;
    return () => isMounted() && shown.current === remembered && isInFront(key);
  }, [key, isMounted]);
}
