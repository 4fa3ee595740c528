import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { formatAvatar, isProntoAtendimento, type MeetingData } from '../../calls/meeting';
import { EnumMeetingType } from '../../calls/slice';
import { getTextoBemVindoSalaEspera, getTextoBemVindoSalaEsperaPA } from '../../calls/texts';
import { useSelector } from '../../core/store';
import { KeepAwake } from '../../platform/keepAwake';
import { IconButton } from '../../ui/button';
import { getColors, useStyles } from '../../ui/theme';
import { CallBackground } from '../CallBackground';
import { AbovePanel, NoticeText } from '../call/Notices';
import { useHeaderTop } from '../layout';
import { useLeave } from '../leave';
import { FooterAgendaComponent } from '../panel';

export function WaitingView({ meetingData, isRoomOpen }: { meetingData: MeetingData; isRoomOpen: boolean }) {
  const styles = useStyles(getStyles);
  const top = useHeaderTop();
  const leave = useLeave();
  const [expanded, setExpanded] = useState(false);
  const welcome = useSelector(getTextoBemVindoSalaEspera);
  const urgentWelcome = useSelector(getTextoBemVindoSalaEsperaPA);
  const isUrgent = isProntoAtendimento(meetingData.meeting?.tipoMeeting);

  return (
    <CallBackground>
      {/* In the background the start of the consultation isn't heard. */}
      <KeepAwake />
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
      <FooterAgendaComponent
        meetingType={EnumMeetingType.SALA_ESPERA}
        meetingData={meetingData}
        idRegistro={meetingData.idRegistro}
        isRoomOpen={isRoomOpen}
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
