import { useEffect, useState } from 'react';
import { EnumMeetingOrigem, isForeground, type MeetingData } from '../../calls/meeting';
import type { TelecareRoutes } from '../../calls/routes';
import { type StackScreenProps, useStackNavigation } from '../../core/navigation/routes';
import { ErrorComponent } from '../../ui/feedback';
import { DinamicHeader } from '../../ui/header';
import { useAppStateActions } from '../../ui/hooks';
import { Screen } from '../../ui/layout';
import { useObterAutorizacao } from '../authorisation/useObterAutorizacao';
import { CallBackground } from '../CallBackground';
import { useLeave } from '../leave';
import { useMeetingStore } from '../useMeetingStore';
import { CloseButton } from './CloseButton';
import { LoadingScreen } from './LoadingScreen';
import { MeetingComponent } from './MeetingComponent';
import { useOnlyCall } from './useOnlyCall';

/** A call answered on a locked phone must not open the camera before the member sees it. */
function useHasBeenInForeground() {
  const { appState } = useAppStateActions({ onForeground: () => setHasBeen(true) });
  const [hasBeen, setHasBeen] = useState(isForeground(appState));
  return hasBeen;
}

export function CallScreenTelecare({ route }: StackScreenProps<TelecareRoutes, 'CallScreen'>) {
  const isNewest = useOnlyCall();
  const { meetingData } = useMeetingStore();
  const hasBeenInForeground = useHasBeenInForeground();
  if (!meetingData.meeting || !isNewest) return <NoCall />;
  return (
    <Call
      key={meetingData.meeting.idMeeting}
      meetingData={meetingData}
      autorizacao={route.params?.autorizacao}
      mayStart={hasBeenInForeground}
    />
  );
}

function NoCall() {
  const leave = useLeave();
  return (
    <CallBackground>
      <CloseButton onPress={leave.back} />
    </CallBackground>
  );
}

interface CallProps {
  meetingData: MeetingData;
  /** The waiting room has obtained it already. */
  autorizacao?: boolean;
  mayStart: boolean;
}

function Call({ meetingData, autorizacao, mayStart }: CallProps) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const leave = useLeave();
  const { idMeeting, tipoMeeting } = meetingData.meeting ?? {};
  const { loading, error, data } = useObterAutorizacao({
    idAgenda: meetingData.idRegistro,
    tipoMeeting,
    autorizado: autorizacao,
  });

  useEffect(() => {
    if (!data || data.autorizado) return;
    const backHandlerOptions = { exitApp: true };
    navigation.navigate('AutorizationError', { idMeeting, message: data.mensagem, backHandlerOptions });
  }, [data, idMeeting, navigation]);

  if (loading) return <LoadingScreen />;
  if (error)
    return (
      <Screen>
        <DinamicHeader title="Consulta" showLine backHandler={leave.exit} />
        <ErrorComponent mensagem={error.message} />
      </Screen>
    );
  if (!data?.autorizado || !mayStart) return <NoCall />;
  return <MeetingComponent meetingData={meetingData} origem={EnumMeetingOrigem.chamada} />;
}
