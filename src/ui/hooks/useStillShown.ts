import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { isInFront } from '../../core/navigation/places';
import { useIsMounted } from './useIsMounted';

/**
 * Gives a function that remembers what the screen shows now; the function that this one gives tells later whether the
 * member still looks at it. A screen that can change to another record passes the record's id.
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
