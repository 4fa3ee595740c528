import { closeRoom } from '../../calls/rooms';
import {
  checkPA,
  cleanPositionPA,
  clearMeetingAtiva,
  clearPAData,
  getDataPA,
  updatePositionPA,
} from '../../calls/slice';
import { attendanceCancelled } from '../../calls/texts';
import { show } from '../../core/alert';
import { store, useDispatch } from '../../core/store';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';
import { useIsSeen } from '../useIsSeen';

/**
 * Updates the member's place by the messages in the queue's room. The consultation itself begins with an incoming call.
 */
function useRealtimePA(idMeeting: string) {
  const dispatch = useDispatch();
  const isSeen = useIsSeen();
  useMeetingSocket(
    { idMeeting, isQueue: true },
    {
      [EnumEventosRealtime.ready]: () => dispatch(checkPA()),
      [EnumEventosRealtime.updatePositionPA]: ({ position }) => {
        // A move may still arrive after the end.
        const isThere = getDataPA(store.getState()).idMeeting === idMeeting;
        if (position != null && isThere) dispatch(updatePositionPA(position));
      },
      [EnumEventosRealtime.cancelPA]: () => {
        dispatch(clearPAData());
        // Closes the waiting room first, because alerts don't show over it.
        closeRoom(idMeeting);
        show(attendanceCancelled);
      },
      [EnumEventosRealtime.removePA]: () => dispatch(cleanPositionPA()),
      [EnumEventosRealtime.finishMeeting]: () => {
        dispatch(cleanPositionPA());
        dispatch(clearMeetingAtiva(idMeeting));
      },
    },
    // The banner, the queue's screen and its waiting room can be open together. Only the one in front asks.
    isSeen ? () => dispatch(checkPA({ once: true })) : undefined,
  );
}

export function RealtimePAComponent({ idMeeting }: { idMeeting: string }) {
  useRealtimePA(idMeeting);
  return null;
}
