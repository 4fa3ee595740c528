import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatAvatar, type IdMeeting, isProntoAtendimento, type MeetingData } from '../../calls/meeting';
import { EnumMeetingType } from '../../calls/slice';
import { getTextoBemVindoSalaEspera, getTextoBemVindoSalaEsperaPA } from '../../calls/texts';
import { useSelector } from '../../core/store';
import { IconButton } from '../../ui/button';
import { getColors, useStyles } from '../../ui/theme';
import { CallBackground } from '../CallBackground';
import { AbovePanel, NoticeText } from '../call/Notices';
import { RealtimeComponent } from '../call/RealtimeComponent';
import { useHeaderTop } from '../layout';
import { useLeave } from '../leave';
import { FooterAgendaComponent } from '../panel';

interface WaitingViewProps {
  idMeeting?: IdMeeting;
  meetingData: MeetingData;
  /** True if the professional started the meeting while the member couldn't hear it. */
  hasStarted: boolean;
  onStart: () => void;
}

/** Joins the meeting's room while it is drawn. The professional sees there that the member is waiting. */
export function WaitingView({ idMeeting, meetingData, hasStarted, onStart }: WaitingViewProps) {
  const styles = useStyles(getStyles);
  const top = useHeaderTop();
  const leave = useLeave();
  const [expanded, setExpanded] = useState(false);
  const welcome = useSelector(getTextoBemVindoSalaEspera);
  const urgentWelcome = useSelector(getTextoBemVindoSalaEsperaPA);
  const isUrgent = isProntoAtendimento(meetingData.meeting?.tipoMeeting);
  const start = useEffectEvent(onStart);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record that says so starts it.
  useEffect(() => {
    if (hasStarted) start();
  }, [hasStarted, meetingData]);

  return (
    <CallBackground>
      <AbovePanel>
        <Image aria-hidden source={formatAvatar(meetingData)} style={styles.avatar} />
        <NoticeText text={(isUrgent && urgentWelcome) || welcome} />
      </AbovePanel>
      {!expanded && (
        <View style={[styles.back, { top }]}>
          <IconButton
            icon="arrow_back"
            label="Voltar"
            color={getColors().branco}
            onPress={isUrgent ? leave.toTabs : leave.back}
          />
        </View>
      )}
      <RealtimeComponent idMeeting={idMeeting} callbackStartMeeting={onStart} />
      <FooterAgendaComponent
        meetingType={EnumMeetingType.SALA_ESPERA}
        meetingData={meetingData}
        idRegistro={meetingData.idRegistro}
        callbackDetalheFullScreen={setExpanded}
      />
    </CallBackground>
  );
}

const getStyles = () =>
  StyleSheet.create({
    avatar: { width: 50, height: 50, borderRadius: 25 },
    back: { position: 'absolute', left: 15 },
  });
