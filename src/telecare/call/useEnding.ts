import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { forgetLiveCall } from '../../calls/liveCalls';
import { EnumTipoMeeting, type MeetingData } from '../../calls/meeting';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { encerrarMeeting } from '../../calls/signalling';
import { clearMeetingAtiva } from '../../calls/slice';
import { removeLatestMeeting } from '../../calls/storedMeeting';
import { useDispatch } from '../../core/store';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { withdrawCloseDialog } from './closeDialog';

const END_SCREEN = 'FinalizaAtendimentoTelecare';

/** Every way in which a call ends. Of several at once, the first one counts. */
export function useEnding(meetingData: MeetingData, origem: number) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const hasEnded = useRef(false);
  const [isOver, setOver] = useState(false);
  const [isFinishing, setFinishing] = useState(false);
  const { meeting, ocorrencia } = meetingData;

  // When the member leaves the call for another screen, the question must not stay over that one.
  useEffect(() => withdrawCloseDialog, []);

  function endCall(connectionFailed = false) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setOver(true);
    dispatch(clearMeetingAtiva(meeting?.idMeeting));
    void forgetLiveCall(meetingData);
    // After a lost connection the member may still return to it.
    if (!connectionFailed) closeRoom(meeting?.idMeeting);
    // The system's back may have closed the call while its ending was being reported.
    if (!isMounted()) return;
    const params: TelecareRoutes[typeof END_SCREEN] = {
      tipoMeeting: meeting?.tipoMeeting,
      appAberto: meeting?.appAberto,
      idMeeting: meeting?.idMeeting,
      idAgenda: meeting?.tipoMeeting === EnumTipoMeeting.consultaEletiva ? meetingData.idRegistro : undefined,
      origem,
      ocorrencia: ocorrencia ?? meeting?.ocorrencia,
      connectionFailed,
    };
    // Without a target, whichever screen is in front would be replaced.
    navigation.dispatch({ ...StackActions.replace(END_SCREEN, params), target: navigation.getState()?.key });
  }

  const finish = useSingleRun(async () => {
    if (hasEnded.current) return;
    setFinishing(true);
    // After hanging up, the member is not offered the way back.
    void removeLatestMeeting();
    await encerrarMeeting(meetingData);
    endCall();
  });

  return {
    sessionToken: isOver ? undefined : meeting?.token,
    isFinishing,
    setFinishing,
    endCall,
    handleFinishMeeting: finish.run,
  };
}
