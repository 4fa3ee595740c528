import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { forgetLiveCall } from '../../calls/liveCalls';
import { EnumTipoMeeting, type MeetingData } from '../../calls/meeting';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { encerrarMeeting } from '../../calls/signalling';
import { clearMeetingAtiva } from '../../calls/slice';
import { removeLatestMeeting } from '../../calls/storedMeeting';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { markStale } from '../../core/hooks/stale';
import { useDispatch } from '../../core/store';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { withdrawCloseDialog } from './closeDialog';
import { forgetTools } from './video/useTools';

const END_SCREEN = 'FinalizaAtendimentoTelecare';

/** The ways in which a call ends. If several happen at once, only the first counts. */
export function useEnding(meetingData: MeetingData, origem: number) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const hasEnded = useRef(false);
  const [isOver, setOver] = useState(false);
  const [isFinishing, setFinishing] = useState(false);
  const { meeting, ocorrencia } = meetingData;

  // Removes the open question when the call's screen closes, so that it doesn't stay over the next one.
  useEffect(() => withdrawCloseDialog, []);

  function endCall(connectionFailed = false) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setOver(true);
    dispatch(clearMeetingAtiva(meeting?.idMeeting));
    void forgetLiveCall(meetingData);
    // The screens below still invite into this call.
    markStale(EnumFuncionalidade.MinhasConsultas);
    markStale(EnumFuncionalidade.APS);
    // After a lost connection the member may return to the consultation, by its waiting room or a second call.
    if (!connectionFailed) {
      closeRoom(meeting?.idMeeting);
      forgetTools(meeting?.idMeeting);
    }
    // The member may have closed the call's screen while its end was being reported.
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
    // The target makes this replace the call's own screen, even if another one is in front.
    navigation.dispatch({ ...StackActions.replace(END_SCREEN, params), target: navigation.getState()?.key });
  }

  const finish = useSingleRun(async () => {
    if (hasEnded.current) return;
    setFinishing(true);
    // After hanging up, the next start doesn't offer the way back.
    void removeLatestMeeting();
    // The server still says that the consultation goes on. A member who goes back meanwhile would be in the call again.
    closeRoom(meeting?.idMeeting);
    await encerrarMeeting(meetingData);
    endCall();
  });

  return {
    isOver,
    isFinishing,
    setFinishing,
    endCall,
    handleFinishMeeting: finish.run,
  };
}
