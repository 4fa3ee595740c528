import { useEffect } from 'react';
import type { IdMeeting, MeetingData } from '../../calls/meeting';
import { useMeetingPermissions } from '../../calls/permissions/useMeetingPermissions';
import { informarBeneficiarioSemPermissao } from '../../calls/signalling';
import { EnumMeetingType } from '../../calls/slice';
import { removeLatestMeeting, storeLatestMeeting } from '../../calls/storedMeeting';
import { getTextoTelaPermissaoTelecare, getTituloTelaPermissaoTelecare } from '../../calls/texts';
import { useDispatch, useSelector } from '../../core/store';
import { CallBackground } from '../CallBackground';
import { FooterAgendaComponent } from '../panel';
import { CloseButton } from './CloseButton';
import { closeDialog } from './closeDialog';
import { AbovePanel, AtendenteConectandoComponent } from './Notices';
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

  // A change of permissions in the settings may end the application; its next start offers the way back.
  useEffect(() => {
    if (idMeeting) storeLatestMeeting(idMeeting);
  }, [idMeeting]);

  const hangUp = () => {
    void removeLatestMeeting();
    finishMeeting();
  };

  return (
    <CallBackground>
      <MeetingNoPermissionsComponent idMeeting={idMeeting} startMeeting={startMeeting} />
      <CloseButton label="Encerrar chamada" onPress={() => dispatch(closeDialog(hangUp))} />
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

/** Granting the permissions starts nothing: the professional does. */
function MeetingNoPermissionsComponent({ idMeeting, startMeeting }: WaitProps) {
  const { hasPermission } = useMeetingPermissions();
  const title = useSelector(getTituloTelaPermissaoTelecare);
  const text = useSelector(getTextoTelaPermissaoTelecare);

  // The professional is told even when the view has closed in the meantime.
  useEffect(() => void setTimeout(() => informarBeneficiarioSemPermissao(idMeeting), REPORT_PAUSE_MS), [idMeeting]);

  if (!hasPermission)
    return (
      <AbovePanel>
        <PermissionCard title={title} text={text} />
      </AbovePanel>
    );
  return (
    <>
      <AtendenteConectandoComponent />
      <RealtimeComponent idMeeting={idMeeting} callbackStartMeeting={startMeeting} />
    </>
  );
}
