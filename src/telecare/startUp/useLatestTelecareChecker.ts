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
  // Once any call opens, the offer is out of date.
  runOnce(() => withdrawAlert(offer), isCallOpen);
}

/** Offers the way back to a teleconsultation that was left a moment ago. The offer waits until the member is in. */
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
    // A later load of the same meeting might offer it to another member.
    setIdMeeting(null);
    // The member is back in a call, which now keeps or removes the stored meeting.
    if (!data || isCallOpen()) return;
    if (resumable.includes(data.status)) offerReturn(idMeeting, data);
    void removeLatestMeeting();
  }, [idMeeting, data, error]);
}
