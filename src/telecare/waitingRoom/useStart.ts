import { useEffect, useEffectEvent, useState } from 'react';
import { EnumStatusMeeting, type IdMeeting } from '../../calls/meeting';
import { isUnavailable } from '../../core/http';
import type { Talvez } from '../../core/types';
import { useRealtime } from '../call/RealtimeComponent';
import type { useFetchMeetingData } from '../panel';

type Load = ReturnType<typeof useFetchMeetingData>;

/**
 * Calls `onStart` when the professional starts the meeting, whatever the room shows meanwhile. Nobody hears a start while
 * the socket is closed, so the record is asked for each time it has joined, and now and then while it can't. Without an id
 * the member may not join. Gives whether the record is being asked for, of which the member needs no sign.
 */
export function useStart({ data, error, isStale, renew }: Load, idMeeting: Talvez<IdMeeting>, onStart: () => void) {
  const start = useEffectEvent(onStart);
  const hasStarted = Boolean(idMeeting) && !isStale && data?.status === EnumStatusMeeting.emAtendimento;
  const [isAsking, setAsking] = useState(false);
  if (isAsking && !isStale) setAsking(false);

  const ask = () => {
    renew();
    setAsking(true);
  };
  useRealtime(idMeeting ?? undefined, {
    onStart,
    onJoined: ask,
    // A stale record is asked for anyway. Another question would shorten the pauses for a server in trouble.
    askInstead: () => !isStale && ask(),
  });
  // The record is stale while it is asked for, so each new one that says so starts the meeting.
  useEffect(() => {
    if (hasStarted) start();
  }, [hasStarted]);
  // Without a record the member can't join.
  useEffect(() => {
    if (isUnavailable(error)) renew();
  }, [error, renew]);

  return isAsking;
}
