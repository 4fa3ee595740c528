import { useEffect } from 'react';
import type { IdMeeting, MeetingData } from '../../calls/meeting';
import { useMeetingPermissions } from '../../calls/permissions/useMeetingPermissions';
import { informarBeneficiarioSemPermissao } from '../../calls/signalling';
import { EnumMeetingType } from '../../calls/slice';
import { storeLatestMeeting } from '../../calls/storedMeeting';
import { getTextoTelaPermissaoTelecare, getTituloTelaPermissaoTelecare } from '../../calls/texts';
import { useDispatch, useSelector } from '../../core/store';
import { CallBackground } from '../CallBackground';
import { CardArea } from '../CardArea';
import { useHeaderTop } from '../layout';
import { FooterAgendaComponent } from '../panel';
import { CLOSE_SIZE, CloseButton } from './CloseButton';
import { closeDialog } from './closeDialog';
import { AtendenteConectandoComponent } from './Notices';
import { PermissionCard } from './PermissionCard';
import { RealtimeComponent } from './RealtimeComponent';

const REPORT_PAUSE_MS = 500;

interface NoPermissionProps {
  meetingData: MeetingData;
  finishMeeting: () => void;
  startMeeting: () => void;
}

export function NoPermissionScreen({ meetingData, finishMeeting, startMeeting }: NoPermissionProps) {
  const dispatch = useDispatch();
  const idMeeting = meetingData.meeting?.idMeeting;

  // If the member changes a permission in the settings, the system may end the application. The next start then offers
  // the way back to this meeting.
  useEffect(() => {
    if (idMeeting) storeLatestMeeting(idMeeting);
  }, [idMeeting]);

  return (
    <CallBackground>
      <MeetingNoPermissionsComponent idMeeting={idMeeting} startMeeting={startMeeting} />
      <CloseButton label="Encerrar chamada" onPress={() => dispatch(closeDialog(finishMeeting))} />
      <FooterAgendaComponent
        idRegistro={meetingData.idRegistro}
        meetingType={EnumMeetingType.VIDEO}
        meetingData={meetingData}
      />
    </CallBackground>
  );
}

interface WaitProps {
  idMeeting?: IdMeeting;
  startMeeting: () => void;
}

/** Asks for the permissions. Once they are granted, the member waits until the professional starts the meeting. */
function MeetingNoPermissionsComponent({ idMeeting, startMeeting }: WaitProps) {
  const { hasPermission } = useMeetingPermissions();
  const marginTop = useHeaderTop() + CLOSE_SIZE;
  const title = useSelector(getTituloTelaPermissaoTelecare);
  const text = useSelector(getTextoTelaPermissaoTelecare);

  // Not cancelled when the view closes, because the professional must learn of the missing permissions anyway.
  useEffect(() => void setTimeout(() => informarBeneficiarioSemPermissao(idMeeting), REPORT_PAUSE_MS), [idMeeting]);

  if (!hasPermission)
    return (
      <CardArea showsEnd marginTop={marginTop}>
        <PermissionCard title={title} text={text} />
      </CardArea>
    );
  return (
    <>
      <AtendenteConectandoComponent />
      <RealtimeComponent idMeeting={idMeeting} callbackStartMeeting={startMeeting} />
    </>
  );
}
