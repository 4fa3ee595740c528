import { useEffect, useEffectEvent, useState } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { useMeetingPermissions } from '../../calls/permissions/useMeetingPermissions';
import { awaitNewCall } from '../../calls/signalling';
import { useTimeout } from './useTimeout';

export const EnumMeetingState = {
  LOADING: 'LOADING',
  MEETING: 'MEETING',
  NO_PERMISSION: 'NO_PERMISSION',
  TRY_RECONNECT: 'TRY_RECONNECT',
} as const;

type MeetingState = keyof typeof EnumMeetingState;

const WATCHDOG_MS = 10_000;
export const ATTEMPTS = 3;

function firstState(hasPermission: boolean | undefined): MeetingState {
  if (hasPermission === undefined) return EnumMeetingState.LOADING;
  return hasPermission ? EnumMeetingState.MEETING : EnumMeetingState.NO_PERMISSION;
}

/** After the last attempt the member is told to wait for a new call, which brings a new record to this screen. */
function useNewCall(hasGivenUp: boolean, meetingData: MeetingData, onNewCall: () => void) {
  const onRecord = useEffectEvent((_record: MeetingData) => hasGivenUp && onNewCall());
  useEffect(() => (hasGivenUp ? awaitNewCall() : undefined), [hasGivenUp]);
  useEffect(() => void onRecord(meetingData), [meetingData]);
}

/** Which view a call shows. Until the professional has been seen once, a session without them is tried anew. */
export function useMeetingState(meetingData: MeetingData, isFinishing: boolean) {
  const { hasPermissionNow } = useMeetingPermissions();
  const [reached, setReached] = useState<MeetingState>();
  const [tryReconnectCounter, setCounter] = useState(1);
  const [professionalSeen, setProfessionalSeen] = useState(false);
  const state = isFinishing ? EnumMeetingState.LOADING : (reached ?? firstState(hasPermissionNow));
  const startMeeting = () => setReached(EnumMeetingState.MEETING);

  useTimeout(state === EnumMeetingState.MEETING && !professionalSeen, WATCHDOG_MS, () =>
    setReached(EnumMeetingState.TRY_RECONNECT),
  );
  useNewCall(state === EnumMeetingState.TRY_RECONNECT && tryReconnectCounter > ATTEMPTS, meetingData, () => {
    setCounter(1);
    startMeeting();
  });

  return {
    state,
    tryReconnectCounter,
    startMeeting,
    callbackConnected: () => setProfessionalSeen(true),
    callbackTryReconnect: () => {
      setCounter(tryReconnectCounter + 1);
      startMeeting();
    },
  };
}
