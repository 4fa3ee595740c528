import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLeave } from '../leave';

let displaceNewest: (() => void) | undefined;

/**
 * The professional may ring again while an earlier call still tries to connect, in this root or in the other one.
 * Says whether this call is still the newest; one that isn't leaves as soon as it is on top of its stack.
 */
export function useOnlyCall() {
  const [isNewest, setNewest] = useState(true);
  const isFocused = useIsFocused();
  const { back } = useLeave();

  useEffect(() => {
    const displace = () => setNewest(false);
    displaceNewest?.();
    displaceNewest = displace;
    return () => {
      if (displaceNewest === displace) displaceNewest = undefined;
    };
  }, []);
  useEffect(() => {
    if (!isNewest && isFocused) back();
  }, [isNewest, isFocused, back]);
  return isNewest;
}
