import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IdMeeting } from '../../calls/meeting';
import { DinamicHeader, ErrorComponent } from '../../components';
import { Screen } from '../../ui/layout';
import { useStyles } from '../../ui/theme';
import { CallBackground } from '../CallBackground';
import { useLeave } from '../leave';
import { useIsSeen } from '../useIsSeen';
import { NoticeText, Spinner } from './Notices';
import { useRealtime } from './RealtimeComponent';
import { ATTEMPTS } from './useMeetingState';
import { useTimeout } from './useTimeout';

const PAUSE_MS = 10_000;

interface RoomProps {
  idMeeting: IdMeeting | undefined;
  /** Called if the professional starts the meeting after the last attempt. */
  callbackStartMeeting: () => void;
}

/**
 * Nobody hears a start while the room is lost, and the record would say nothing new: the meeting has started before. So
 * whoever joins the room again tries the video again.
 */
function NextStart({ idMeeting, callbackStartMeeting }: RoomProps) {
  const hasJoined = useRef(false);
  useRealtime(idMeeting, {
    onStart: callbackStartMeeting,
    onJoined: () => {
      if (hasJoined.current) callbackStartMeeting();
      hasJoined.current = true;
    },
  });
  return null;
}

interface ReconnectProps extends RoomProps {
  callbackTryReconnect: () => void;
  tryReconnectCounter: number;
}

export function ReconnectScreen({ callbackTryReconnect, tryReconnectCounter, ...room }: ReconnectProps) {
  const styles = useStyles(getStyles);
  const leave = useLeave();
  const isSeen = useIsSeen();
  const mayTry = tryReconnectCounter <= ATTEMPTS;
  useTimeout(mayTry, PAUSE_MS, callbackTryReconnect);

  if (!mayTry)
    return (
      <Screen>
        <DinamicHeader closeIcon backHandler={leave.back} />
        {/* Whoever has left the room themselves, as to refuse a call, isn't led into the video by coming back. */}
        {isSeen && <NextStart {...room} />}
        <ErrorComponent
          titulo="Não foi possível se conectar"
          mensagem="Não foi possível se conectar à chamada de video. Aguarde uma nova chamada"
        />
      </Screen>
    );
  return (
    <CallBackground>
      <View style={styles.content}>
        <Spinner />
        <NoticeText text="Problemas de conexão, aguarde que vamos conectar novamente..." />
        <NoticeText text={`Tentativa de ${tryReconnectCounter} de ${ATTEMPTS}...`} />
      </View>
    </CallBackground>
  );
}

const getStyles = () => StyleSheet.create({ content: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
