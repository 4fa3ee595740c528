import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLeave } from '../leave';

let displaceNewest: (() => void) | undefined;

/**
 * Says whether this call is still the member's. It no longer is once they have accepted a newer one, in this root or in
 * the other, or have opened another screen over it. It then leaves as soon as it is on top of its stack.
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
