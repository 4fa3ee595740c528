import type { Agenda } from '../../../src/appointments/types.ts';
import { type Member, members } from '../../data/members.ts';
import { Refusal } from '../../server/route.ts';
import { statuses as agendaStatuses } from '../appointments/catalogue.ts';
import type { UrgentEntry } from './queue.ts';

export const kinds = { scheduled: 1, urgent: 2, programme: 5 };
export const statuses = { active: 2, cancelled: 3, over: 6, inProgress: 7, endedByOperator: 8, endedByMember: 9 };

export interface Meeting {
  idMeeting: string;
  tipoMeeting: number;
  /** The id of the appointment, of the programme's activity or of the ticket in the queue. */
  identificadorExterno: string | number;
  configuracao: { origem: number };
  ocorrencia: { idOcorrencia?: string | number; protocolo?: string | null };
  responsavelAtendimento?: { chaveUnica?: string; nome?: string };
  paciente?: { nome?: string; telefone?: unknown };
  especialidade?: { descricao?: string };
  /** The professional who calls. */
  profissional: { nome?: string; descricao?: string };
  /** The status at first. Later changes are stored apart. */
  status: number;
  /** Marks its appointment as done. Urgent care has none. */
  conclude?: () => void;
}

function statusOf({ status }: Agenda) {
  if (!status?.encerrado) return statuses.active;
  return status.descricao === agendaStatuses.cancelled.descricao ? statuses.cancelled : statuses.over;
}

/** The meeting of an appointment, if it has one. With `idAtividade` it belongs to an activity of the programme. */
export function meetingsOfAgenda(agenda: Agenda, conclude: Meeting['conclude'], idAtividade?: number): Meeting[] {
  const { meeting, paciente, profissional, especialidade } = agenda;
  if (!meeting?.idMeeting) return [];
  const kind = idAtividade === undefined ? kinds.scheduled : kinds.programme;
  const responsible = meeting.responsavelAtendimento;
  return [
    {
      idMeeting: meeting.idMeeting,
      tipoMeeting: kind,
      identificadorExterno: idAtividade ?? agenda.idAgenda,
      configuracao: { origem: kind },
      ocorrencia: { protocolo: agenda.numeroProtocolo, ...meeting.ocorrencia },
      responsavelAtendimento: responsible ? { chaveUnica: responsible.chaveUnica, nome: responsible.nome } : undefined,
      paciente: { nome: paciente?.nome, telefone: paciente?.contatos?.[0]?.valor },
      especialidade: { descricao: especialidade?.descricao },
      profissional: { nome: profissional?.descricao, descricao: especialidade?.descricao },
      status: statusOf(agenda),
      conclude,
    },
  ];
}

export const meetingOfEntry = (
  { payload: { usuarioLogado } }: Member,
  entry: UrgentEntry,
  waits: boolean,
): Meeting => ({
  ...entry.meeting,
  tipoMeeting: kinds.urgent,
  identificadorExterno: entry.idSenha,
  ocorrencia: { idOcorrencia: Number(entry.numeroProtocolo), protocolo: entry.numeroProtocolo },
  responsavelAtendimento: { chaveUnica: usuarioLogado.chaveUnica, nome: usuarioLogado.nome },
  paciente: entry.paciente,
  especialidade: entry.especialidade,
  profissional: { nome: 'Dr. Olavo Maranduba', descricao: 'Plantão do pronto atendimento' },
  status: waits ? statuses.active : statuses.over,
});

/** The meetings are computed from the records of other features. Only changes of their status are stored here. */
export function meetingStore() {
  const sources: ((member: Member) => Meeting[])[] = [];
  const changed = new Map<string, number>();

  const of = (member: Member) =>
    sources
      .flatMap((source) => source(member))
      .map((meeting) => ({ ...meeting, status: changed.get(meeting.idMeeting) ?? meeting.status }));

  const lookUp = (member: Member, id: unknown) => of(member).find(({ idMeeting }) => idMeeting === id);

  /** The member whom the professional calls: the responsible person, or another who sees the meeting. */
  function memberOf(id: string) {
    const seeing = members.filter((member) => lookUp(member, id));
    const isResponsible = (member: Member) =>
      lookUp(member, id)?.responsavelAtendimento?.chaveUnica === member.payload.usuarioLogado.chaveUnica;
    if (seeing.length === 0) throw new Refusal(404, 'Não há meeting com este código.');
    return seeing.find(isResponsible) ?? seeing[0];
  }

  return {
    /** A feature whose records have meetings adds its own. */
    sources,
    of,
    lookUp,
    memberOf,
    find(member: Member, id: unknown): Meeting {
      const found = lookUp(member, id);
      if (!found) throw new Refusal(404, 'Não encontramos esta teleconsulta.');
      return found;
    },
    setStatus: (id: string, status: number) => void changed.set(id, status),
    reset: () => changed.clear(),
  };
}

export type MeetingStore = ReturnType<typeof meetingStore>;
