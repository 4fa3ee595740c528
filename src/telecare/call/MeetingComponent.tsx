import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { setMeetingAtiva } from '../../calls/slice';
import { keepSession } from '../../core/http';
import { useDispatch } from '../../core/store';
import { callService } from '../../platform/callService';
import { useLeave } from '../leave';
import { LoadingScreen } from './LoadingScreen';
import { NoPermissionScreen } from './NoPermissionScreen';
import { ReconnectScreen } from './ReconnectScreen';
import { useEnding } from './useEnding';
import { EnumMeetingState, useMeetingState } from './useMeetingState';
import { useTimeout } from './useTimeout';
import { MeetingScreen } from './video/MeetingScreen';

function useActiveMeeting({ configuracao, meeting, idRegistro }: MeetingData) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(setMeetingAtiva({ configuracao, ...meeting, idAgenda: idRegistro }));
  }, [configuracao, meeting, idRegistro, dispatch]);
}

/** Keeps the microphone on while the member looks at another application. A notification leads back to the call. */
function useSoundInBackground(isOn: boolean) {
  // The main root has a navigator around the call's stack, the root of an incoming call has none.
  const activity = useNavigation().getParent() ? 'main' : 'incomingCall';

  useEffect(() => {
    if (isOn)
      return callService.hold({ title: 'Consulta em andamento', body: 'Toque para voltar à chamada.', activity });
  }, [isOn, activity]);
}

/** How often the record is asked for credentials that it doesn't have yet. */
const PAUSE_MS = 3000;

interface MeetingProps {
  /** The call as it came, by which it is known elsewhere. */
  meetingData: MeetingData;
  /** The same with the video's credentials, which may have come later. */
  video: MeetingData;
  /** Set while they are missing, and nobody is asking for them. */
  askForCredentials?: () => void;
  origem: number;
  /** Whether the professional has been in the video. */
  hasBegun: boolean;
  onBegun: () => void;
  /** Called if the professional hasn't appeared after the last attempt. The member then waits for a new call. */
  onGivenUp: () => void;
  /** Called if the professional then starts the meeting again, or the member tries again. */
  onRestart: () => void;
}

/** An authorised call, from the permission check to its end. */
export function MeetingComponent({ meetingData, video, origem, hasBegun, onBegun, ...on }: MeetingProps) {
  const leave = useLeave();
  const ending = useEnding(meetingData, origem);
  const machine = useMeetingState(ending.isFinishing, hasBegun, on.onGivenUp);
  useSoundInBackground(machine.isUnderWay);
  useEffect(() => (machine.isUnderWay ? keepSession() : undefined), [machine.isUnderWay]);
  useActiveMeeting(meetingData);
  useTimeout(machine.isUnderWay && on.askForCredentials !== undefined, PAUSE_MS, () => on.askForCredentials?.());

  switch (machine.state) {
    case EnumMeetingState.LOADING:
      return <LoadingScreen onClose={ending.isFinishing ? undefined : leave.back} />;
    case EnumMeetingState.NO_PERMISSION:
      return (
        <NoPermissionScreen
          meetingData={meetingData}
          finishMeeting={ending.handleFinishMeeting}
          startMeeting={machine.startMeeting}
        />
      );
    case EnumMeetingState.MEETING:
      return (
        <MeetingScreen
          key={video.meeting?.token}
          meetingData={video}
          sessionToken={ending.isOver ? undefined : video.meeting?.token}
          endCall={ending.endCall}
          handleFinishMeeting={ending.handleFinishMeeting}
          callbackLoadingFinishMeeting={ending.setFinishing}
          callbackConnected={onBegun}
        />
      );
    case EnumMeetingState.TRY_RECONNECT:
      return (
        <ReconnectScreen
          idMeeting={meetingData.meeting?.idMeeting}
          callbackStartMeeting={on.onRestart}
          callbackTryReconnect={machine.callbackTryReconnect}
          tryReconnectCounter={machine.tryReconnectCounter}
        />
      );
  }
}
