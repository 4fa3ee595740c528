import { useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { forgetLiveCall, holdLiveCall } from '../../calls/liveCalls';
import { EnumMeetingOrigem, type MeetingData } from '../../calls/meeting';
import { endRings } from '../../calls/rings';
import { closeRoom } from '../../calls/rooms';
import type { DadosSalaEspera, TelecareRoutes } from '../../calls/routes';
import { DinamicHeader, ErrorComponent } from '../../components';
import { pause } from '../../core/helpers/pause';
import { withoutGaps } from '../../core/helpers/values';
import { isUnavailable } from '../../core/http';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import { isCovered } from '../../platform/covering';
import { KeepAwake } from '../../platform/keepAwake';
import { Screen } from '../../ui/layout';
import { useObterAutorizacao } from '../authorisation/useObterAutorizacao';
import { CallBackground } from '../CallBackground';
import { useLeave } from '../leave';
import { useFetchMeetingData } from '../panel';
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
  const [restarts, setRestarts] = useState(0);
  if (!meetingData.meeting || !isCurrent) return <NoCall />;
  return (
    <Call
      key={`${meetingData.meeting.idMeeting} ${restarts}`}
      meetingData={meetingData}
      isRestart={restarts > 0}
      onRestart={() => setRestarts(restarts + 1)}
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

/**
 * Some servers issue the video's credentials only at the start, or push none. Then the meeting's record has them, which is
 * read once: each reading may bring others.
 */
function useCredentials(pushed: MeetingData, isRestart: boolean) {
  const { token, idMeeting } = pushed.meeting ?? {};
  const [record, setRecord] = useState<DadosSalaEspera>();
  const isMissing = !record && (isRestart || !token);
  const { loading, error, data, fetchData } = useFetchMeetingData(isMissing ? idMeeting : undefined);
  // A video that already runs with the pushed credentials doesn't change to others.
  if (isMissing && !loading && (token || data?.meeting?.token)) setRecord(data ?? {});
  const video = useMemo(
    () => (record ? { ...pushed, meeting: { ...pushed.meeting, ...withoutGaps(record.meeting) } } : pushed),
    [pushed, record],
  );
  return { video, isLoading: isMissing && loading, failure: isMissing && !token ? error : null, fetchData };
}

interface CallProps {
  meetingData: MeetingData;
  /** Whether the professional has started the meeting again, after the member had waited for them in vain. */
  isRestart: boolean;
  onRestart: () => void;
  /** Set if the waiting room has already obtained the authorisation. */
  autorizacao?: boolean;
  mayStart: boolean;
}

function Call({ meetingData, isRestart, onRestart, autorizacao, mayStart }: CallProps) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const leave = useLeave();
  const { video, isLoading, failure, fetchData } = useCredentials(meetingData, isRestart);
  const { idMeeting, tipoMeeting } = meetingData.meeting ?? {};
  const authorisation = useObterAutorizacao({
    idAgenda: meetingData.idRegistro,
    tipoMeeting,
    autorizado: autorizacao,
  });
  const { data } = authorisation;
  const error = authorisation.error ?? failure;
  const [hasGivenUp, setGivenUp] = useState(false);
  const [hasBegun, setBegun] = useState(false);
  const hasFailed = hasGivenUp || data?.autorizado === false;
  useLiveCall(meetingData, !error && !hasFailed, hasFailed, hasBegun);

  useEffect(() => {
    if (!data || data.autorizado) return;
    const backHandlerOptions = { exitApp: true };
    navigation.navigate('AutorizationError', { idMeeting, message: data.mensagem, backHandlerOptions });
  }, [data, idMeeting, navigation]);

  if (authorisation.loading || isLoading) return <LoadingScreen />;
  if (error) {
    const mayRetry = isUnavailable(error);
    const retry = () => (authorisation.error ? authorisation.askAgain() : void fetchData());
    const exit = () => {
      // A room that waits for this call would only be refused too.
      if (!mayRetry) closeRoom(idMeeting);
      leave.exit();
    };
    return (
      <Screen>
        <DinamicHeader title="Consulta" showLine backHandler={exit} />
        <ErrorComponent mensagem={error.message} callback={mayRetry ? retry : undefined} />
      </Screen>
    );
  }
  if (!data?.autorizado || !mayStart) return <NoCall />;
  return (
    <>
      <KeepAwake />
      <MeetingComponent
        meetingData={meetingData}
        video={video}
        origem={EnumMeetingOrigem.chamada}
        hasBegun={hasBegun}
        onBegun={() => setBegun(true)}
        onGivenUp={() => setGivenUp(true)}
        onRestart={onRestart}
      />
    </>
  );
}
