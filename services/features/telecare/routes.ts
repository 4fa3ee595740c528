/*
 * Answers the application's questions about a teleconsultation: whether one is open, whether the
 * member may enter its waiting room and with which credentials, and whether the plan authorises
 * it. It also hears which devices the member has allowed. The handlers work on the shared stores,
 * and credentials come from the video service. Some sample ids get special answers so that the
 * refusals can be tried out.
 */
import type { Member } from '../../data/members.ts';
import type { Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { resolveAudioVideo } from '../booking/video/responsible.ts';
import { kinds, type Meeting, statuses } from './meetings.ts';
import { sampleIds } from './samples.ts';
import type { VideoService } from './video.ts';

const isOpen = ({ status }: Meeting) => status === statuses.active || status === statuses.inProgress;

/** What some servers send before the start. The record itself has the responsible person. */
const without = { token: '', responsavelAtendimento: null };

export function meetingRoutes({ appointments, meetings, urgentCare }: Shared, video: VideoService) {
  /** Without an id: the place in the queue, else a consultation that is under way. */
  function findActive(member: Member, id = urgentCare.of(member)?.meeting.idMeeting) {
    if (id) return [meetings.lookUp(member, id)].find((meeting) => meeting && isOpen(meeting));
    return meetings.of(member).find(({ status }) => status === statuses.inProgress);
  }

  return [
    hub({
      urlBase: 'permissaoMeeting',
      member: true,
      body: { microphone: 'flag', camera: 'flag' },
      handle: ({ member, payload: { microphone, camera } }) => {
        // One permission alone settles nothing: both must be granted in the same request.
        if (microphone && camera) resolveAudioVideo(appointments, member);
        return { data: {} };
      },
    }),
    hub({
      urlBase: 'atendimentoAtivo',
      method: 'GET',
      member: true,
      handle: ({ member, headers }) => {
        if (headers.id_meeting === '') throw new Refusal(400, 'O cabeçalho "id_meeting" veio vazio.');
        const meeting = findActive(member, headers.id_meeting);
        if (!meeting) return { data: null };
        const { idMeeting, configuracao, identificadorExterno, tipoMeeting, status, paciente } = meeting;
        // `kinds.urgent` gets the position in the queue; other kinds get the id of their
        // appointment.
        const customData =
          tipoMeeting === kinds.urgent
            ? { paciente, posicaoFila: urgentCare.of(member)?.posicaoFila }
            : { paciente, idAgenda: identificadorExterno };
        return { data: { idMeeting, configuracao, identificadorExterno, tipoMeeting, status, customData } };
      },
    }),
    hub({
      urlBase: 'acessoSalaEspera',
      method: 'GET',
      member: true,
      query: { idMeeting: 'id' },
      handle: ({ member, query }) => {
        // `conclude` is a function for the server's own use and `profissional` is held back as
        // well, so neither goes out with the record.
        const { profissional: _, conclude: __, ...record } = meetings.find(member, query.idMeeting);
        // Being the patient is not enough. In sample 7302 the patient is teo but marina is
        // responsible, so credentials go to her; he gets the record with `meeting` undefined. With
        // no responsible person named, nobody gets them.
        const mayEnter = record.responsavelAtendimento?.chaveUnica === member.payload.usuarioLogado.chaveUnica;
        // The terse sample withholds its credentials until the meeting is in progress, so a client
        // must ask again after the start.
        const hasCredentials = record.identificadorExterno !== sampleIds.terse || record.status === statuses.inProgress;
        const credentials = hasCredentials ? video.admit(record.idMeeting, 'beneficiario') : without;
        return { data: { ...record, meeting: mayEnter ? credentials : undefined } };
      },
    }),
    hub({
      urlBase: 'obterAutorizacaoTeleconsulta',
      member: true,
      body: { idAgenda: 'id' },
      handle: ({ member, payload }) => {
        const id = String(payload.idAgenda);
        // Compared as text, because a link gives "7301" where the record has a number. It comes
        // before the special ids, so a member without that meeting gets a 404 for those too.
        if (!meetings.of(member).some(({ identificadorExterno }) => String(identificadorExterno) === id))
          throw new Refusal(404, 'Não encontramos esta teleconsulta.');
        if (Number(id) === sampleIds.unchecked) throw new Refusal(405, 'Esta consulta não passa por autorização.');
        // Authorised unless it is the one refused sample, so ordinary consultations pass.
        if (Number(id) !== sampleIds.refused) return { data: { autorizado: true } };
        const mensagem = 'Seu plano ainda está em carência para Cardiologia. Fale com a central de atendimento.';
        return { data: { autorizado: false, mensagem } };
      },
    }),
  ];
}
