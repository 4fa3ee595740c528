import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLeave } from '../leave';

let displaceNewest: (() => void) | undefined;

/**
 * Whether this is still the member's present call. It isn't once they have accepted a newer call, in either root, or
 * have opened another screen over it. The old call's screen then closes as soon as it is on top of its stack.
 */
export function useOnlyCall() {
  const [isOver, setOver] = useState(false);
  const isFocused = useIsFocused();
  const { back } = useLeave();

  useEffect(() => {
    const displace = () => setOver(true);
    displaceNewest?.();
    displaceNewest = displace;
    return () => {
      if (displaceNewest === displace) displaceNewest = undefined;
    };
  }, []);
  useEffect(() => {
    if (!isFocused) setOver(true);
    else if (isOver) back();
  }, [isOver, isFocused, back]);
  return !isOver;
}
