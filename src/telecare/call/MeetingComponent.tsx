import { useEffect } from 'react';
import type { MeetingData } from '../../calls/meeting';
import { setMeetingAtiva } from '../../calls/slice';
import { useDispatch } from '../../core/store';
import { useKeepAwake } from '../../platform/keepAwake';
import { useLeave } from '../leave';
import { LoadingScreen } from './LoadingScreen';
import { NoPermissionScreen } from './NoPermissionScreen';
import { ReconnectScreen } from './ReconnectScreen';
import { useEnding } from './useEnding';
import { EnumMeetingState, useMeetingState } from './useMeetingState';
import { useSoundInBackground } from './useSoundInBackground';
import { MeetingScreen } from './video/MeetingScreen';

function useActiveMeeting({ configuracao, meeting, idRegistro }: MeetingData) {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(setMeetingAtiva({ configuracao, ...meeting, idAgenda: idRegistro }));
  }, [configuracao, meeting, idRegistro, dispatch]);
}

interface MeetingProps {
  meetingData: MeetingData;
  origem: number;
  /** After the last attempt the member is told to wait for a new call. */
  onGivenUp: () => void;
}

/** An authorised call, from the permission check to its end. */
export function MeetingComponent({ meetingData, origem, onGivenUp }: MeetingProps) {
  const leave = useLeave();
  const ending = useEnding(meetingData, origem);
  const machine = useMeetingState(ending.isFinishing, onGivenUp);
  useKeepAwake();
  useSoundInBackground(machine.isUnderWay);
  useActiveMeeting(meetingData);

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
          key={meetingData.meeting?.token}
          meetingData={meetingData}
          sessionToken={ending.sessionToken}
          endCall={ending.endCall}
          handleFinishMeeting={ending.handleFinishMeeting}
          callbackLoadingFinishMeeting={ending.setFinishing}
          callbackConnected={machine.callbackConnected}
        />
      );
    case EnumMeetingState.TRY_RECONNECT:
      return (
        <ReconnectScreen
          callbackTryReconnect={machine.callbackTryReconnect}
          tryReconnectCounter={machine.tryReconnectCounter}
        />
      );
  }
}
