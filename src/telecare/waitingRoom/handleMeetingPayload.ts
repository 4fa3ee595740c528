import type { MeetingData } from '../../calls/meeting';
import type { DadosSalaEspera } from '../../calls/routes';

/** The call that a waiting room leads to. */
export function handleMeetingPayload(record: DadosSalaEspera): MeetingData {
  const { identificadorExterno, tipoMeeting, idMeeting, configuracao, ocorrencia, responsavelAtendimento } = record;
  return {
    idRegistro: identificadorExterno,
    meeting: { tipoMeeting, idMeeting, configuracao, ocorrencia, responsavelAtendimento, ...record.meeting },
  };
}
