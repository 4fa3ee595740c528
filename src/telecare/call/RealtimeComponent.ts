import type { IdMeeting } from '../../calls/meeting';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';
import { useIsSeen } from '../useIsSeen';

interface Listeners {
  onStart?: () => void;
  /** Called each time, also after a lost connection. */
  onJoined?: () => void;
  /** Called at growing intervals while the room can't be joined. */
  askInstead?: () => void;
}

/**
 * Joins the meeting's room, but only while the member sees the waiting screen: the professional may start at any
 * moment.
 */
export function useRealtime(idMeeting: IdMeeting | undefined, { onStart, onJoined, askInstead }: Listeners) {
  useMeetingSocket(
    { idMeeting, enabled: useIsSeen() },
    { [EnumEventosRealtime.startMeeting]: onStart, [EnumEventosRealtime.ready]: onJoined },
    askInstead,
  );
}

interface RealtimeProps {
  idMeeting: IdMeeting | undefined;
  callbackStartMeeting?: () => void;
}

/** Calls `callbackStartMeeting` when the professional starts the meeting. */
export function RealtimeComponent({ idMeeting, callbackStartMeeting }: RealtimeProps) {
  useRealtime(idMeeting, { onStart: callbackStartMeeting });
  return null;
}
