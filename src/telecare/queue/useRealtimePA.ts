import { useState } from 'react';
import { cleanPositionPA, clearMeetingAtiva, clearPAData, updatePositionPA } from '../../calls/slice';
import { show } from '../../core/alert';
import { useDispatch } from '../../core/store';
import { EnumEventosRealtime } from '../realtime/socketService';
import { useMeetingSocket } from '../realtime/useMeetingSocket';

interface RealtimePAProps {
  idMeeting: string;
  /** Never called: the attendance reaches the member as an incoming call. */
  callbackStartMeeting?: () => void;
  callbackCancelMeeting?: () => void;
}

/** Keeps the queue entry as the queue's room tells it. */
export function useRealtimePA({ idMeeting, callbackCancelMeeting }: RealtimePAProps) {
  const dispatch = useDispatch();
  // The banner may hear of the end first and clear the entry; this socket still has to hear it too.
  const [room, setRoom] = useState(idMeeting);
  if (idMeeting && idMeeting !== room) setRoom(idMeeting);

  useMeetingSocket(
    { idMeeting: room, isQueue: true },
    {
      [EnumEventosRealtime.updatePositionPA]: ({ position }) => {
        if (position != null) dispatch(updatePositionPA(position));
      },
      [EnumEventosRealtime.cancelPA]: () => {
        dispatch(clearPAData());
        show({ title: 'Atenção', message: 'Seu atendimento foi cancelado!' });
        callbackCancelMeeting?.();
      },
      [EnumEventosRealtime.removePA]: () => dispatch(cleanPositionPA()),
      [EnumEventosRealtime.finishMeeting]: () => {
        dispatch(cleanPositionPA());
        dispatch(clearMeetingAtiva());
      },
    },
  );
  return {};
}

export function RealtimePAComponent(props: RealtimePAProps) {
  useRealtimePA(props);
  return null;
}
