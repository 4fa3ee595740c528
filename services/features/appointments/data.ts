import type { Agenda, ConfiguracoesAgenda, PacienteAgenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, findMember } from '../../data/members.ts';
import { inDays, inMinutes } from '../../helpers/dates.ts';
import { doctors, places, statuses } from './catalogue.ts';

/** The requests that belong to teleconsultations: all but one have annotations and files. */
export const occurrences = { withFiles: 530001, empty: 530002, earlier: 530003 };

/** Appointments whose cancellation the operator refuses. */
export const uncancellable = [5305, 5402];

/** What members may book, by login; the others' answers forbid nothing. */
export const permissions: Record<string, ConfiguracoesAgenda | undefined> = {
  marina: { permiteAgendarPresencial: true, permiteAgendarTeleconsulta: true, permiteProntoAtendimento: true },
  teo: { permiteAgendarPresencial: false, permiteAgendarTeleconsulta: true, permiteProntoAtendimento: false },
  ivo: { permiteAgendarPresencial: false, permiteAgendarTeleconsulta: false, permiteProntoAtendimento: false },
  gilda: { permiteAgendarPresencial: false, permiteAgendarTeleconsulta: false, permiteProntoAtendimento: false },
};

const familyOf = (login: string): PacienteAgenda[] =>
  beneficiariosOf(findMember(login).payload).map(({ chaveUnica, dadosPessoais, dadosDoContrato }) => ({
    chaveUnica,
    nome: dadosPessoais?.nome,
    numeroContrato: dadosDoContrato?.numeroContrato,
    contatos: [dadosPessoais?.telefone, dadosPessoais?.email].map((valor) => ({ valor: String(valor) })),
  }));

const states = {
  toConfirm: {
    status: statuses.booked,
    configuracoes: { solicitaConfirmacao: true, agendaConfirmada: false, permiteCancelar: true },
  },
  confirmed: {
    status: statuses.confirmed,
    configuracoes: { solicitaConfirmacao: false, agendaConfirmada: true, permiteCancelar: true },
  },
  booked: {
    status: statuses.booked,
    configuracoes: { solicitaConfirmacao: false, agendaConfirmada: false, permiteCancelar: true },
  },
  done: { status: statuses.done },
  missed: { status: statuses.missed },
  cancelled: { status: { ...statuses.cancelled, motivo: 'A profissional precisou se ausentar nesta data.' } },
} satisfies Record<string, Partial<Agenda>>;

function sample(
  idAgenda: number,
  dataHora: string,
  paciente: PacienteAgenda,
  doctor: keyof typeof doctors,
  state: keyof typeof states,
  more: Partial<Agenda>,
): Agenda {
  return {
    idAgenda,
    dataHora,
    paciente,
    numeroProtocolo: `2053${idAgenda}`,
    ...doctors[doctor],
    ...states[state],
    ...more,
  };
}

const at = (place: keyof typeof places) => ({ tipoAgenda: '1', localAtendimento: places[place] });

const responsible = ({ chaveUnica, numeroContrato, nome, contatos }: PacienteAgenda) => ({
  chaveUnica,
  numeroContrato,
  nome,
  contato: { telefone: contatos?.[0]?.valor, email: contatos?.[1]?.valor },
  pendencias: [],
});

const byVideo = (idAgenda: number, person: PacienteAgenda, more?: Agenda['meeting']) => ({
  tipoAgenda: '2',
  meeting: {
    idMeeting: `meeting-${idAgenda}`,
    identificadorExterno: idAgenda,
    responsavelAtendimento: responsible(person),
    ...more,
    ...(more?.ocorrencia && { ocorrencia: { ...more.ocorrencia, protocolo: `2053${idAgenda}` } }),
  },
});

const withFiles = { ocorrencia: { idOcorrencia: occurrences.withFiles } };
const earlier = { ocorrencia: { idOcorrencia: occurrences.earlier } };
const withoutAnnotations = { ocorrencia: { idOcorrencia: occurrences.empty } };

function zelumar(): Agenda[] {
  const [marina, caio, teo, nina, marinaDental] = familyOf('marina');
  const outsider = { chaveUnica: '4101-0099', nome: 'Zuleica Corvalhes', numeroContrato: marina.numeroContrato };
  const pendencias = [{ tipo: 'appInstalado' }, { tipo: 'push' }, { tipo: 'audioVideo' }] as const;
  const unready = { responsavelAtendimento: { ...responsible(caio), pendencias: [...pendencias] } };
  return [
    sample(5301, inMinutes(-5), marina, 'general', 'confirmed', {
      ...byVideo(5301, marina, withFiles),
      dataTermino: inMinutes(40),
    }),
    sample(5302, inMinutes(-150), teo, 'mind', 'booked', byVideo(5302, teo, withoutAnnotations)),
    sample(5303, inDays(1, '09:30'), marina, 'heart', 'toConfirm', at('harbour')),
    sample(5304, inDays(1, '14:00'), caio, 'skin', 'toConfirm', byVideo(5304, marina)),
    sample(5305, inDays(1, '16:40'), nina, 'children', 'toConfirm', at('withoutCoordinates')),
    sample(5306, inDays(4, '10:00'), nina, 'children', 'booked', byVideo(5306, caio, unready)),
    sample(5307, inMinutes(25), marina, 'food', 'booked', byVideo(5307, marina, { idMeeting: undefined })),
    sample(5308, inDays(6, '11:15'), marina, 'mind', 'cancelled', byVideo(5308, marina)),
    sample(5309, inDays(12, '08:00'), marinaDental, 'teeth', 'booked', at('harbour')),
    sample(5310, inDays(20, '15:20'), outsider, 'bones', 'confirmed', at('harbour')),
    sample(5311, inDays(-9, '09:00'), marina, 'general', 'done', byVideo(5311, marina, earlier)),
    sample(5312, inDays(-21, '17:30'), teo, 'skin', 'missed', at('withoutCoordinates')),
    sample(5313, inDays(-40, '22:10'), nina, 'general', 'done', { ...byVideo(5313, marina), tipoAgenda: '3' }),
    sample(5314, inDays(-75, '13:00'), marinaDental, 'teeth', 'done', at('harbour')),
    sample(5315, inDays(-130, '10:45'), caio, 'heart', 'done', at('harbour')),
    sample(5316, inDays(-300, '10:00'), marina, 'skin', 'done', at('harbour')),
  ];
}

function brisalva(): Agenda[] {
  const [selma, bento, selmaBemEstar] = familyOf('selma');
  return [
    sample(5401, inDays(1, '08:20'), selma, 'bones', 'toConfirm', at('hills')),
    sample(5402, inDays(2, '10:00'), selmaBemEstar, 'food', 'toConfirm', at('hills')),
    sample(5403, inDays(3, '15:00'), bento, 'skin', 'toConfirm', byVideo(5403, bento)),
    sample(5404, inDays(15, '09:00'), selma, 'teeth', 'confirmed', at('withoutCoordinates')),
    sample(5405, inDays(8, '11:00'), bento, 'mind', 'cancelled', byVideo(5405, bento, withoutAnnotations)),
    sample(5406, inDays(-12, '14:30'), selma, 'mind', 'done', byVideo(5406, selma, withFiles)),
    sample(5407, inDays(-50, '07:40'), bento, 'bones', 'missed', at('hills')),
  ];
}

/** An appointment, and the login of the member who sees it. That need not be the patient. */
export interface Entry {
  login: string;
  agenda: Agenda;
}

/** Their dates follow the present moment. Members outside these two families have none. */
export const samples = (): Entry[] => [
  ...zelumar().map((agenda) => ({ login: 'marina', agenda })),
  ...brisalva().map((agenda) => ({ login: 'selma', agenda })),
];
