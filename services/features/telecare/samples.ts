/*
 * Makes the sample teleconsultations that a member can open by id. The login picks a function,
 * which builds complete appointments from the people in the member data and a few fixed details.
 * The ids are exported because other code gives some of them special answers. Nothing is kept
 * between calls: each one builds new records.
 */
import type { Agenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, findMember, type Member } from '../../data/members.ts';
import { inMinutes } from '../../helpers/dates.ts';
import { doctors, statuses } from '../appointments/catalogue.ts';

/**
 * The ids stand for situations: 7302 has teo as patient and marina as responsible, 7303 has no
 * responsible person, 7304 is denied authorisation, 7305 has no such check, and 7306 gets its
 * credentials late.
 */
export const sampleIds = { usual: 7301, ofAnother: 7302, ofNobody: 7303, refused: 7304, unchecked: 7305, terse: 7306 };

const profissional = { descricao: 'Dra. Iolanda Pervanche', informacaoConselho: 'CRM 00808-SC' };

function personOf(login: string) {
  // Takes the first beneficiary of the login, so the list must not be empty.
  const [{ chaveUnica, dadosPessoais, dadosDoContrato }] = beneficiariosOf(findMember(login).payload);
  return { chaveUnica, nome: dadosPessoais?.nome, numeroContrato: dadosDoContrato?.numeroContrato };
}

function patientOf(login: string) {
  const [{ dadosPessoais }] = beneficiariosOf(findMember(login).payload);
  // A contact that is missing or is not a text is dropped, so the list may have two, one or no
  // entries.
  const contatos = [dadosPessoais?.telefone, dadosPessoais?.email].flatMap((valor) =>
    typeof valor === 'string' ? { valor } : [],
  );
  return { ...personOf(login), contatos };
}

/**
 * `more` is spread last and replaces whole fields, which is how the terse sample loses its
 * specialty. Id 7301 gives protocol "41010020260007301", occurrence 537301 and meeting
 * "meeting-7301".
 */
function sample(idAgenda: number, patient: string, responsible?: string, more?: Partial<Agenda>): Agenda {
  const protocolo = `4101002026000${idAgenda}`;
  const ocorrencia = { idOcorrencia: 530_000 + idAgenda, protocolo };
  return {
    idAgenda,
    dataHora: inMinutes(5),
    tipoAgenda: '2',
    status: statuses.confirmed,
    numeroProtocolo: protocolo,
    paciente: patientOf(patient),
    profissional,
    especialidade: { descricao: 'Clínica geral' },
    meeting: {
      idMeeting: `meeting-${idAgenda}`,
      identificadorExterno: idAgenda,
      ocorrencia,
      responsavelAtendimento: responsible ? personOf(responsible) : undefined,
    },
    ...more,
  };
}

/**
 * Functions rather than ready lists, so that the start is again five minutes ahead at every
 * request. Logins without an entry get an empty list.
 */
const ofLogin: Record<string, (() => Agenda[]) | undefined> = {
  marina: () => [
    sample(sampleIds.usual, 'marina', 'marina'),
    sample(sampleIds.ofAnother, 'teo', 'marina', doctors.skin),
    sample(sampleIds.ofNobody, 'marina'),
    sample(sampleIds.refused, 'marina', 'marina', doctors.heart),
    sample(sampleIds.unchecked, 'marina', 'marina', doctors.food),
    sample(sampleIds.terse, 'marina', 'marina', { especialidade: undefined }),
  ],
  // The same consultation as in marina's list, with the same ids, so that the patient and the
  // responsible person can both reach it.
  teo: () => [sample(sampleIds.ofAnother, 'teo', 'marina', doctors.skin)],
};

/** Teleconsultations that are always about to begin. No list shows them: a link or a call leads there. */
export const sampleAgendas = ({ payload }: Member) => ofLogin[payload.usuarioLogado.login]?.() ?? [];
