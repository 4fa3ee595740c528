import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { forgetLiveCall, holdLiveCall } from '../../calls/liveCalls';
import { EnumMeetingOrigem, type MeetingData } from '../../calls/meeting';
import { endRings } from '../../calls/rings';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { DinamicHeader, ErrorComponent } from '../../components';
import { pause } from '../../core/helpers/pause';
import { isUnavailable } from '../../core/http';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import { isCovered } from '../../platform/covering';
import { KeepAwake } from '../../platform/keepAwake';
import { Screen } from '../../ui/layout';
import { useObterAutorizacao } from '../authorisation/useObterAutorizacao';
import { CallBackground } from '../CallBackground';
import { useLeave } from '../leave';
import { useIsSeen } from '../useIsSeen';
import { useMeetingStore } from '../useMeetingStore';
import { CloseButton } from './CloseButton';
import { LoadingScreen } from './LoadingScreen';
import { MeetingComponent } from './MeetingComponent';
import { useOnlyCall } from './useOnlyCall';

const LOOK_MS = 500;

/**
 * Whether the member has seen the call yet. Before that its camera must stay off: the call may have been answered on a
 * locked phone, in a covered root, or below an open picker or share sheet.
 */
function useMayStart() {
  const isSeen = useIsSeen();
  const [hasBeen, setHasBeen] = useState(false);

  useEffect(() => {
    if (!isSeen || hasBeen) return;
    let isCurrent = true;
    const look = async () => {
      while (isCurrent && (await isCovered())) await pause(LOOK_MS);
      if (isCurrent) setHasBeen(true);
    };
    void look();
    return () => {
      isCurrent = false;
    };
  }, [isSeen, hasBeen]);
  return hasBeen;
}

export function CallScreenTelecare({ route }: StackScreenProps<TelecareRoutes, 'CallScreen'>) {
  const isCurrent = useOnlyCall(route.params?.ringsSince);
  const { meetingData } = useMeetingStore();
  const mayStart = useMayStart();
  if (!meetingData.meeting || !isCurrent) return <NoCall />;
  return (
    <Call
      key={meetingData.meeting.idMeeting}
      meetingData={meetingData}
      autorizacao={route.params?.autorizacao}
      mayStart={mayStart}
    />
  );
}

/** Shows nothing yet, or no longer. */
export function NoCall() {
  const leave = useLeave();
  return (
    <CallBackground>
      <CloseButton onPress={leave.back} />
    </CallBackground>
  );
}

function useLiveCall(meetingData: MeetingData, isLive: boolean, hasFailed: boolean, hasBegun: boolean) {
  const { key } = useRoute();
  useEffect(() => {
    if (!isLive) return;
    // A link, the waiting room or the iPhone's own call screen can open a call that still rings, and the professional may
    // call again until the video begins.
    endRings(meetingData);
    return holdLiveCall(key, meetingData, hasBegun);
  }, [key, meetingData, isLive, hasBegun]);
  useEffect(() => {
    if (hasFailed) void forgetLiveCall(meetingData);
  }, [meetingData, hasFailed]);
}

interface CallProps {
  meetingData: MeetingData;
  /** Set if the waiting room has already obtained the authorisation. */
  autorizacao?: boolean;
  mayStart: boolean;
}

function Call({ meetingData, autorizacao, mayStart }: CallProps) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const leave = useLeave();
  const { idMeeting, tipoMeeting } = meetingData.meeting ?? {};
  const { loading, error, data, askAgain } = useObterAutorizacao({
    idAgenda: meetingData.idRegistro,
    tipoMeeting,
    autorizado: autorizacao,
  });
  const [hasGivenUp, setGivenUp] = useState(false);
  const [hasBegun, setBegun] = useState(false);
  const hasFailed = hasGivenUp || data?.autorizado === false;
  useLiveCall(meetingData, !error && !hasFailed, hasFailed, hasBegun);

  useEffect(() => {
    if (!data || data.autorizado) return;
    const backHandlerOptions = { exitApp: true };
    navigation.navigate('AutorizationError', { idMeeting, message: data.mensagem, backHandlerOptions });
  }, [data, idMeeting, navigation]);

  if (loading) return <LoadingScreen />;
  if (error) {
    const mayRetry = isUnavailable(error);
    const exit = () => {
      // A room that waits for this call would only be refused too.
      if (!mayRetry) closeRoom(idMeeting);
      leave.exit();
    };
    return (
      <Screen>
        <DinamicHeader title="Consulta" showLine backHandler={exit} />
        <ErrorComponent mensagem={error.message} callback={mayRetry ? askAgain : undefined} />
      </Screen>
    );
  }
  if (!data?.autorizado || !mayStart) return <NoCall />;
  return (
    <>
      <KeepAwake />
      <MeetingComponent
        meetingData={meetingData}
        origem={EnumMeetingOrigem.chamada}
        hasBegun={hasBegun}
        onBegun={() => setBegun(true)}
        onGivenUp={() => setGivenUp(true)}
      />
    </>
  );
}
