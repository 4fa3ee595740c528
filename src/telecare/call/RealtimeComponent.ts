import { type IdMeeting, isForeground } from '../../calls/meeting';
import { useAppStateActions } from '../../ui/hooks';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';

/** In the meeting's room while the application is in the foreground: only then can the member be attended. */
function useRealtime(idMeeting: IdMeeting | undefined, onStart?: () => void) {
  const { appState } = useAppStateActions({});
  useMeetingSocket(
    { idMeeting, enabled: isForeground(appState) },
    { [EnumEventosRealtime.startMeeting]: () => onStart?.() },
  );
  return {};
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
