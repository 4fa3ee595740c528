import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { mayGoOn } from '../../calls/currentCall';
import { hasVideoBegun } from '../../calls/liveCalls';
import type { MeetingData } from '../../calls/meeting';
import { newDateTime } from '../../core/helpers/dates';
import { useAppStateActions } from '../../ui/hooks';
import { useLeave } from '../leave';

interface OpenCall extends Pick<MeetingData, 'ringsSince'> {
  displace: () => void;
}

let newest: OpenCall | undefined;

/** Closes the screen of a call that has rung. */
export const closeCall = ({ ringsSince }: MeetingData) => newest?.ringsSince === ringsSince && newest?.displace();

/**
 * Whether this is still the member's present call. It isn't once they have accepted a newer call, in either root, have
 * opened another screen over it, or have left it for long before its video began. The old call's screen then closes as
 * soon as it is on top of its stack.
 */
export function useOnlyCall(ringsSince?: number) {
  const [isOver, setOver] = useState(false);
  const isFocused = useIsFocused();
  const { key } = useRoute();
  const { back } = useLeave();
  // An iPhone can open the screen in the background, where the member may never see it.
  const lastSeen = useRef(newDateTime());

  useEffect(() => {
    const own = { ringsSince, displace: () => setOver(true) };
    newest?.displace();
    newest = own;
    return () => {
      if (newest === own) newest = undefined;
    };
  }, [ringsSince]);
  useAppStateActions({
    onBackground: () => {
      lastSeen.current = newDateTime();
    },
    onForeground: () => {
      if (!hasVideoBegun(key) && !mayGoOn({ liveAt: lastSeen.current })) setOver(true);
    },
  });
  useEffect(() => {
    if (!isFocused) setOver(true);
    else if (isOver) back();
  }, [isOver, isFocused, back]);
  return !isOver;
}
