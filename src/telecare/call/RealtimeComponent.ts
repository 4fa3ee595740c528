import { type IdMeeting, isForeground } from '../../calls/meeting';
import { useIsInFront } from '../../platform/modal';
import { useAppStateActions } from '../../ui/hooks';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';

/** Stays in the meeting's room while the member sees the waiting screen: only then can they be attended. */
function useRealtime(idMeeting: IdMeeting | undefined, onStart?: () => void) {
  const { appState } = useAppStateActions({});
  const isInFront = useIsInFront();
  useMeetingSocket(
    { idMeeting, enabled: isInFront && isForeground(appState) },
    { [EnumEventosRealtime.startMeeting]: () => onStart?.() },
  );
}

interface RealtimeProps {
  idMeeting: IdMeeting | undefined;
  callbackStartMeeting?: () => void;
}

/** Tells when the professional starts the meeting. */
export function RealtimeComponent({ idMeeting, callbackStartMeeting }: RealtimeProps) {
  useRealtime(idMeeting, callbackStartMeeting);
  return null;
}
