import { type IdMeeting, isForeground } from '../../calls/meeting';
import { useIsInFront } from '../../platform/modal';
import { useAppStateActions } from '../../ui/hooks';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';

/**
 * Joins the meeting's room, but only while the member sees the waiting screen: the professional may start at any
 * moment. `onJoined` is called each time, also after a lost connection.
 */
export function useRealtime(idMeeting: IdMeeting | undefined, onStart?: () => void, onJoined?: () => void) {
  const { appState } = useAppStateActions({});
  const isInFront = useIsInFront();
  useMeetingSocket(
    { idMeeting, enabled: isInFront && isForeground(appState) },
    { [EnumEventosRealtime.startMeeting]: () => onStart?.(), [EnumEventosRealtime.ready]: () => onJoined?.() },
  );
}

interface RealtimeProps {
  idMeeting: IdMeeting | undefined;
  callbackStartMeeting?: () => void;
}

/** Calls `callbackStartMeeting` when the professional starts the meeting. */
export function RealtimeComponent({ idMeeting, callbackStartMeeting }: RealtimeProps) {
  useRealtime(idMeeting, callbackStartMeeting);
  return null;
}
