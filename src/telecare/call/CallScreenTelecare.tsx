import { useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { forgetLiveCall, holdLiveCall } from '../../calls/liveCalls';
import { EnumMeetingOrigem, type MeetingData } from '../../calls/meeting';
import { endRings } from '../../calls/rings';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { DinamicHeader, ErrorComponent } from '../../components';
import { pause } from '../../core/helpers/pause';
import { filledFields } from '../../core/helpers/values';
import { isUnavailable } from '../../core/http';
import { leaveSession } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { isCallRootInFront } from '../../core/navigation/roots';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import { store } from '../../core/store';
import { callActivity } from '../../platform/callActivity';
import { isCovered } from '../../platform/covering';
import { KeepAwake } from '../../platform/keepAwake';
import { Screen } from '../../ui/layout';
import { useIsFree, useObterAutorizacao } from '../authorisation/useObterAutorizacao';
import { CallBackground } from '../CallBackground';
import { useLeave } from '../leave';
import { useFetchMeetingData } from '../panel';
import { useIsSeen } from '../useIsSeen';
import { useMeetingStore } from '../useMeetingStore';
import { CloseButton } from './CloseButton';
import { LoadingScreen } from './LoadingScreen';
import { MeetingComponent } from './MeetingComponent';
import { RealtimeComponent } from './RealtimeComponent';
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
    // A link, the waiting room or the iPhone's own call screen can open a call that still rings.
    if (!hasBegun) endRings(meetingData);
    return holdLiveCall(key, meetingData, hasBegun);
  }, [key, meetingData, isLive, hasBegun]);
  useEffect(() => {
    if (hasFailed) void forgetLiveCall(meetingData);
  }, [meetingData, hasFailed]);
}

/**
 * A push may leave out the video's credentials, which some servers issue only at the start, or what the authorisation needs.
 * Then the meeting's record has them. It isn't read again once it has: each reading may bring other credentials.
 */
function useWholeCall(pushed: MeetingData, isRestart: boolean, isAuthorised: boolean) {
  const { idRegistro, meeting: { token, idMeeting, tipoMeeting } = {} } = pushed;
  const isFree = useIsFree(tipoMeeting);
  const isKnown = isAuthorised || isFree || Boolean(idRegistro && tipoMeeting);
  const isAsked = isRestart || !isKnown || !token;
  const load = useFetchMeetingData(isAsked ? idMeeting : undefined, { staysAsOpened: true });
  const { data, loading, isStale } = load;
  const isWhole = Boolean((isKnown || data) && (token || data?.meeting?.token));

  const call = useMemo(() => {
    if (!data) return pushed;
    const credentials = isRestart || !token ? filledFields(data.meeting) : undefined;
    return {
      ...pushed,
      idRegistro: idRegistro || data.identificadorExterno,
      meeting: { ...pushed.meeting, tipoMeeting: tipoMeeting ?? data.tipoMeeting, ...credentials },
    };
  }, [pushed, data, isRestart, token, tipoMeeting, idRegistro]);
  return {
    call,
    isLoading: isAsked && loading,
    failure: isWhole ? null : load.error,
    fetchData: load.fetchData,
    askAgain: isWhole || isStale ? undefined : load.renew,
  };
}

/** The ring has kept a session that the server no longer accepts, but only a new one leads into this call. */
const logIn = {
  mensagem: mensagensPadrao.mensagemSessaoExpirada,
  textoBotao: 'ENTRAR',
  callback: () => {
    if (isCallRootInFront()) callActivity.close(true);
    store.dispatch(leaveSession(store.getState(), { motivo: 'Logout - Não autorizado' }));
  },
};

interface CallProps {
  meetingData: MeetingData;
  /** Whether the video is tried again, after the member had waited for the professional in vain. */
  isRestart: boolean;
  onRestart: () => void;
  /** Set if the waiting room has already obtained the authorisation. */
  autorizacao?: boolean;
  mayStart: boolean;
}

function Call({ meetingData, isRestart, onRestart, autorizacao, mayStart }: CallProps) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const leave = useLeave();
  const { idMeeting, tipoMeeting } = meetingData.meeting ?? {};
  const [hasGivenUp, setGivenUp] = useState(false);
  const { call, isLoading, failure, fetchData, askAgain } = useWholeCall(meetingData, isRestart, autorizacao === true);
  const authorisation = useObterAutorizacao({
    idAgenda: call.idRegistro,
    // The record may write it otherwise, which would ask again.
    tipoMeeting: tipoMeeting ?? call.meeting?.tipoMeeting,
    autorizado: autorizacao,
  });
  const { data } = authorisation;
  const error = authorisation.error ?? failure;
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
        {isRestart && mayRetry && <RealtimeComponent idMeeting={idMeeting} callbackStartMeeting={onRestart} />}
        <ErrorComponent
          mensagem={error.message}
          {...(error.statusCode === 401 ? logIn : { callback: mayRetry ? retry : undefined })}
        />
      </Screen>
    );
  }
  if (!data?.autorizado || !mayStart) return <NoCall />;
  return (
    <>
      <KeepAwake />
      <MeetingComponent
        meetingData={{ ...meetingData, idRegistro: call.idRegistro }}
        video={call}
        askForCredentials={askAgain}
        origem={EnumMeetingOrigem.chamada}
        hasBegun={hasBegun}
        onBegun={() => setBegun(true)}
        onGivenUp={() => setGivenUp(true)}
        onRestart={onRestart}
      />
    </>
  );
}
