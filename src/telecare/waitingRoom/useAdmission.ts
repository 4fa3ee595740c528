import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { MeetingData } from '../../calls/meeting';
import type { TelecareRoutes } from '../../calls/routes';
import { getMinutosObterAutorizacaoTeleconsulta } from '../../calls/texts';
import { differenceInMilliseconds, msToMinutes, newDateTime } from '../../core/helpers/dates';
import { useRenewal } from '../../core/hooks/stale';
import { isUnavailable } from '../../core/http';
import { isInFront } from '../../core/navigation/places';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import type { ResponseApi, Talvez } from '../../core/types';
import { useIsInFront } from '../../platform/modal';
import { type AuthorisationResult, useObterAutorizacao } from '../authorisation/useObterAutorizacao';
import { useAgenda } from '../panel';

type Params = TelecareRoutes['SalaEsperaTelecare'];

const isDue = (dataHora: Talvez<string>, minutes?: number) =>
  Boolean(
    dataHora && minutes !== undefined && msToMinutes(differenceInMilliseconds(dataHora, newDateTime())) < minutes,
  );

/**
 * Asks for the member's authorisation shortly before the appointment, and again when the professional starts it. A server
 * in trouble has refused nothing: then `onAnswered` is called as soon as it has decided, and the member only reads of
 * trouble that lasts.
 */
export function useAdmission(
  { idMeeting, idAgenda }: Params,
  meetingData: MeetingData | undefined,
  onAnswered: () => void,
) {
  const navigation = useStackNavigation<TelecareRoutes>();
  const { key } = useRoute();
  const isShown = useIsInFront();
  const { getAutorizacao } = useObterAutorizacao();
  const minutes = useSelector(getMinutosObterAutorizacaoTeleconsulta);
  const dataHora = useAgenda(idAgenda).agenda?.dataHora;
  const tipoMeeting = meetingData?.meeting?.tipoMeeting;

  const [trouble, setTrouble] = useState<ResponseApi>();
  const isLasting = useRenewal(trouble ? 0 : null, async () => {
    const { error } = await getAutorizacao({ idAgenda: meetingData?.idRegistro ?? idAgenda, tipoMeeting });
    if (!isUnavailable(error)) onAnswered();
  });

  function decide({ data, error }: AuthorisationResult, admit: () => void) {
    if (data?.autorizado) return admit();
    if (isUnavailable(error)) return setTrouble(error);
    navigation.replace('AutorizationError', {
      message: error ? error.message : data?.mensagem,
      idMeeting,
      backHandlerOptions: { goBack: true },
    });
  }

  // A memo and not an effect, because the member would otherwise see the room for a moment before the check. The check
  // is repeated each time the member returns to the screen.
  const check = useMemo(
    () => (isShown && isDue(dataHora, minutes) ? { idAgenda, tipoMeeting } : undefined),
    [isShown, dataHora, minutes, idAgenda, tipoMeeting],
  );
  const [passed, setPassed] = useState<typeof check>();
  const onChecked = useEffectEvent((outcome: AuthorisationResult) => decide(outcome, () => setPassed(check)));

  useEffect(() => {
    if (!check) return;
    let isNewest = true;
    void getAutorizacao(check).then((outcome) => isNewest && onChecked(outcome));
    return () => {
      isNewest = false;
    };
  }, [check, getAutorizacao]);

  // Several may run: a lost connection can hold one up for long, and only the first that is authorised opens the call.
  async function startMeeting() {
    const outcome = await getAutorizacao({ idAgenda: meetingData?.idRegistro, tipoMeeting });
    // If the member has opened another screen meanwhile, the call or error must not cover it.
    if (!isInFront(key)) return;
    decide(outcome, () => {
      const call = { ...meetingData, meeting: { ...meetingData?.meeting, appAberto: true } };
      navigation.replace('CallScreen', { ...call, autorizacao: true });
    });
  }

  return { trouble: isLasting ? trouble : undefined, checking: Boolean(check) && check !== passed, startMeeting };
}
