import { useRoute } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { isInFront } from '../../core/navigation/places';
import { useIsMounted } from './useIsMounted';

/**
 * Gives a function to call before a long action. It returns a second function, which tells afterwards whether the
 * member still sees the same screen. Screens that can change to another record pass the record's id.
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
