import type { Agenda } from '../../appointments/types';
import { isProntoAtendimento } from '../../calls/meeting';
import { closeRoom } from '../../calls/rooms';
import type { TelecareRoutes } from '../../calls/routes';
import { checkPA, clearData } from '../../calls/slice';
import * as texts from '../../calls/texts';
import { useStackNavigation } from '../../core/navigation/routes';
import { useDispatch, useSelector } from '../../core/store';
import { useLeave } from '../leave';

type Ending = TelecareRoutes['FinalizaAtendimentoTelecare'];

/**
 * What the member is asked to rate, if anything: the appointment, or in urgent care, which has none, the call's
 * protocol.
 */
function useEvaluation({ tipoMeeting, ocorrencia, connectionFailed }: Ending, agenda?: Agenda) {
  const isUrgent = isProntoAtendimento(tipoMeeting);
  const asksUrgent = useSelector(texts.getExibeAvaliacaoPA);
  const asksScheduled = useSelector(texts.getExibeAvaliacaoTeleconsulta);
  const idSurvey = useSelector(
    isUrgent ? texts.getIdQuestionarioAvaliacaoPA : texts.getIdQuestionarioAvaliacaoTeleconsulta,
  );
  const subject = isUrgent ? asksUrgent && ocorrencia : (asksUrgent || asksScheduled) && agenda?.meeting?.ocorrencia;
  return subject && idSurvey && !connectionFailed ? { ocorrencia: subject, idSurvey } : undefined;
}

export function useConclusion(ending: Ending, agenda?: Agenda) {
  const dispatch = useDispatch();
  const navigation = useStackNavigation<TelecareRoutes>();
  const leave = useLeave();
  const evaluation = useEvaluation(ending, agenda);
  const { tipoMeeting, origem, appAberto, idMeeting, connectionFailed } = ending;
  const isUrgent = isProntoAtendimento(tipoMeeting);

  return () => {
    // Ignores a second tap, which would close two screens.
    if (!navigation.isFocused()) return;
    // After a dropped urgent call the professional may call again, so the member may still have their place.
    dispatch(isUrgent && connectionFailed ? checkPA() : clearData(idMeeting));
    closeRoom(idMeeting);
    if (evaluation)
      navigation.navigate('AvaliacaoChamada', { ...evaluation, tipoMeeting, origemChamada: origem, appAberto });
    else leave.afterCall(ending, isUrgent ? 'toTabs' : 'back');
  };
}
