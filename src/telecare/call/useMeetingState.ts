import { useState } from 'react';
import { useMeetingPermissions } from '../../calls/permissions/useMeetingPermissions';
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

/** The view that a call shows. If the professional doesn't appear in the session, it is opened again a few times. */
export function useMeetingState(isFinishing: boolean, hasBegun: boolean, onGivenUp: () => void) {
  const { hasPermissionNow } = useMeetingPermissions();
  const [reached, setReached] = useState<MeetingState>();
  const [tryReconnectCounter, setCounter] = useState(1);
  const state = isFinishing ? EnumMeetingState.LOADING : (reached ?? firstState(hasPermissionNow));
  const startMeeting = () => setReached(EnumMeetingState.MEETING);

  useTimeout(state === EnumMeetingState.MEETING && !hasBegun, WATCHDOG_MS, () => {
    setReached(EnumMeetingState.TRY_RECONNECT);
    if (tryReconnectCounter > ATTEMPTS) onGivenUp();
  });

  return {
    state,
    /** The permissions are granted, and the professional is present or still expected. */
    isUnderWay:
      state === EnumMeetingState.MEETING ||
      (state === EnumMeetingState.TRY_RECONNECT && tryReconnectCounter <= ATTEMPTS),
    tryReconnectCounter,
    startMeeting,
    callbackTryReconnect: () => {
      setCounter(tryReconnectCounter + 1);
      startMeeting();
    },
  };
}
