import { useEffect, useState } from 'react';
import { EnumStatusMeeting, type IdMeeting } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';
import { getStoredLatestMeetingIfRecent, removeLatestMeeting } from '../../calls/storedMeeting';
import {
  getPeriodoMaximoRetornarAtendimentoTelecareMinutos,
  getTextoRetornarAtendimentoTelecare,
} from '../../calls/texts';
import { show } from '../../core/alert';
import { withdrawAlert } from '../../core/alert/waiting';
import { whenMemberIsIn } from '../../core/navigation/memberIn';
import { isCallOpen } from '../../core/navigation/roots';
import { navigate, runOnce } from '../../core/navigation/service';
import { store } from '../../core/store';
import { useFetchMeetingData } from '../panel/useFetchMeetingData';

const resumable: unknown[] = [EnumStatusMeeting.emAtendimento, EnumStatusMeeting.encerradoBeneficiario];

function offerReturn(idMeeting: IdMeeting, data: DadosSalaEspera) {
  const params = { idMeeting, idAgenda: data.identificadorExterno, data };
  const offer = { title: 'Atenção', message: getTextoRetornarAtendimentoTelecare(store.getState()) };
  show({
    ...offer,
    buttons: [
      { text: 'Não', style: 'secundario' },
      {
        text: 'Sim',
        style: 'principal',
        onPress: () => navigate('TelecareStack', { screen: 'SalaEsperaTelecare', params }),
      },
    ],
  });
  // When any call opens, the offer is withdrawn.
  runOnce(() => withdrawAlert(offer), isCallOpen);
}

/**
 * After a start, offers the way back to a teleconsultation that was interrupted shortly before. Waits until a member is
 * logged in and the session unlocked.
 */
export function useLatestTelecareChecker() {
  const [idMeeting, setIdMeeting] = useState<IdMeeting | null>(null);
  const { data, error } = useFetchMeetingData(idMeeting);

  useEffect(
    () =>
      whenMemberIsIn(() => {
        const minutes = getPeriodoMaximoRetornarAtendimentoTelecareMinutos(store.getState());
        void getStoredLatestMeetingIfRecent(minutes ?? undefined).then(setIdMeeting);
      }),
    [],
  );

  useEffect(() => {
    if (!idMeeting || !(data || error)) return;
    // Forgotten at once, because a later load of this meeting could offer it to another member.
    setIdMeeting(null);
    // If a call is open, the stored meeting belongs to it, and that call removes it.
    if (!data || isCallOpen()) return;
    if (resumable.includes(data.status)) offerReturn(idMeeting, data);
    void removeLatestMeeting();
  }, [idMeeting, data, error]);
}
