/*
 * Makes the activities of a member's care programmes from one table of short plans. Each plan is
 * expanded into the full record, with its dates counted from today and its form looked up for the
 * operator. A member's list then gets its appointments by plan id and keeps the activities whose
 * group belongs to the member's programmes. The first activities of a new enrolment and the long
 * history are made from the same table.
 */
import { inDays } from '../../helpers/dates.ts';
import type { Appointment } from './appointments.ts';
import { courses } from './courses/catalogue.ts';
import { type FormIds, formIds, pageIds } from './ids.ts';
import { heart, movement, type Programme } from './programmes.ts';

/**
 * The position is the code, so the order must stay: 0 is 'Pendente', 3 'Agendada' and 6
 * 'Cancelada'. The booking compares these codes by size as well.
 */
const situations = ['Pendente', 'Em progresso', 'Em espera', 'Agendada', 'Executada', 'Concluída', 'Cancelada'];

/**
 * A code outside 0 to 6 would give an undefined description.
 */
export const situation = (codigo: number) => ({ codigo, descricao: situations[codigo] });

/**
 * The type's own code is the classification plus 20, so kind 3 gives 23 with classification 3.
 */
export const attendance = (kind: number) => ({ codigo: 20 + kind, classificacaoTipoAtendimento: { codigo: kind } });

/** A visit to be booked: 0 remote, 1 in person. */
export const nextAttendance = (books: number) => ({ ...attendance(3), codigo: 40 + books, servico: { codigo: books } });

/** The whole record, as the detail gives it. */
export interface Activity {
  codigoAtividade: number;
  /**
   * The activity's id plus 5000, so activity 103 has attendance 5103. A booking must send the
   * matching pair.
   */
  codigoAtendimento: number;
  titulo: string;
  situacao: { codigo: number; descricao: string };
  dataSugerida: string;
  /**
   * Present just for the situations 4 and 5, those that are carried out or concluded.
   */
  dataRealizado?: string;
  programa: {
    codigo: number;
    titulo: string;
    grupo: { codigo: number; titulo: string; subgrupo?: { titulo: string } };
  };
  tipoAtividade: {
    classificacaoTipoAtividade: { codigo: number };
    idConteudoOrientacao?: number;
    idformulario?: string;
    modeloDocumento?: { codigo: number };
    curso?: { codigoCurso: number; titulo: string };
  };
  tipoAtendimento: { codigo: number; classificacaoTipoAtendimento: { codigo: number } };
  /**
   * Stays out of the record unless the plan has something to book. Remote is 0, so the plan's
   * field is compared with undefined and not tested for truth.
   */
  proximoAtendimento?: {
    codigo: number;
    classificacaoTipoAtendimento: { codigo: number };
    servico: { codigo: number };
  };
  /**
   * The booking writes here, and a time counts as taken while an activity holds it in this field.
   */
  agenda?: Appointment;
}

/**
 * The short form of an activity. What a plan leaves out gets its default, or stays out, when it is
 * expanded.
 */
interface Plan {
  id: number;
  title: string;
  /** The attendance's classification; 9 is an educational activity too. */
  kind: number;
  /** Days from today. */
  due: number;
  /**
   * The position in the list of situations; without one the activity is pending, 0.
   */
  situation?: number;
  /**
   * The group's code within a programme, 71 by default. It also decides the programme.
   */
  group?: number;
  subgroup?: string;
  page?: number;
  /**
   * Names the form; its id differs by operator and is looked up during the expansion.
   */
  form?: keyof FormIds;
  /** The kind of appointment to book: 0 remote, 1 in person. */
  books?: 0 | 1;
  course?: { codigoCurso: number; titulo: string };
}

/**
 * The ids tie other data to these plans: the sample appointments use them as keys, and the first
 * activities choose 101, 103 and 106. The long history copies the first entry, so that one must
 * stay a plan that can be repeated.
 */
const plans: Plan[] = [
  { id: 101, title: 'Como você está nesta semana?', kind: 2, due: 0, page: pageIds.monitoring, form: 'monitoring' },
  { id: 102, title: 'Teleconsulta de acompanhamento', kind: 3, due: 0, situation: 3, page: pageIds.visit },
  { id: 103, title: 'Agendar consulta com a médica de família', kind: 5, due: 6, page: pageIds.visit, books: 1 },
  {
    id: 104,
    title: 'Convite: conversa com a nutricionista',
    kind: 0,
    due: 9,
    group: 72,
    page: pageIds.visit,
    books: 0,
  },
  {
    id: 105,
    title: 'Consulta de enfermagem',
    kind: 3,
    due: 4,
    situation: 3,
    group: 72,
    subgroup: 'Pé diabético',
    page: pageIds.visit,
  },
  {
    id: 106,
    title: 'Leitura: sal na medida certa',
    kind: 9,
    due: 12,
    situation: 1,
    page: pageIds.reading,
    form: 'reading',
  },
  {
    id: 107,
    title: 'Participar de um curso',
    kind: 10,
    due: 20,
    group: 72,
    page: pageIds.course,
    course: courses.diabetes,
  },
  { id: 108, title: 'Ligação da sua enfermeira', kind: 6, due: 15, situation: 2, page: pageIds.call },
  { id: 109, title: 'Avaliação com o fisioterapeuta', kind: 3, due: 1, situation: 3, group: 81, page: pageIds.visit },
  {
    id: 110,
    title: 'Oficina individual de postura e alongamento para quem trabalha sentado',
    kind: 10,
    due: 30,
    group: 81,
    books: 1,
  },
  { id: 111, title: 'Conte o que achou do programa', kind: 4, due: -3, page: pageIds.survey, form: 'satisfaction' },
  {
    id: 112,
    title: 'Revisão da sua ficha de saúde',
    kind: 7,
    due: -10,
    group: 72,
    page: pageIds.monitoring,
    form: 'monitoring',
  },
  { id: 113, title: 'Análise da ficha pela equipe', kind: 7, due: 25, situation: 2, group: 81 },
  { id: 114, title: 'Primeira consulta do programa', kind: 3, due: -25, situation: 4 },
  { id: 115, title: 'Questionário de hábitos', kind: 2, due: -18, situation: 5, group: 72, form: 'monitoring' },
  { id: 116, title: 'Caminhada em grupo', kind: 0, due: -7, situation: 6, books: 1 },
  { id: 117, title: 'Retorno para ver os exames', kind: 3, due: -1, situation: 2, page: pageIds.visit },
];

/**
 * Plan 114, for example, with kind 3, due -25 and situation 4, becomes attendance 5114 of type 23,
 * suggested for 25 days ago at 09:00 and carried out that day at 10:30.
 */
function toActivity(operator: string, plan: Plan): Activity {
  const { id, title, kind, due, situation: code = 0, group = 71, subgroup, page, form, books, course } = plan;
  // Group codes above 80 belong to the movement programme and the others to the heart programme:
  // 81 goes to the first, 71 and 72 to the second.
  const { codigo, titulo, grupos } = group > 80 ? movement : heart;
  // A group that its programme does not list gets an empty title instead of failing.
  const grupo = { codigo: group, titulo: grupos.find((each) => each.codigo === group)?.titulo ?? '' };
  return {
    codigoAtividade: id,
    codigoAtendimento: id + 5000,
    titulo: title,
    situacao: situation(code),
    dataSugerida: inDays(due, '09:00'),
    ...([4, 5].includes(code) && { dataRealizado: inDays(due, '10:30') }),
    programa: { codigo, titulo, grupo: { ...grupo, ...(subgroup && { subgrupo: { titulo: subgroup } }) } },
    tipoAtividade: {
      classificacaoTipoAtividade: { codigo: kind === 9 ? 9 : 1 },
      idConteudoOrientacao: page,
      curso: course,
      ...(form && { idformulario: formIds[operator][form], modeloDocumento: { codigo: id + 300 } }),
    },
    tipoAtendimento: attendance(kind),
    ...(books !== undefined && { proximoAtendimento: nextAttendance(books) }),
  };
}

/** The activities of somebody who has been in these programmes for a while. */
export function activitiesOf(
  operator: string,
  programmes: Programme[],
  appointments: Record<number, Appointment>,
): Activity[] {
  // Enrolment counts by group: an activity stays if any of the member's programmes has its group,
  // and no programmes give an empty list.
  const groups = programmes.flatMap(({ grupos }) => grupos.map(({ codigo }) => codigo));
  return plans
    .map((plan) => ({ ...toActivity(operator, plan), agenda: appointments[plan.id] }))
    .filter(({ programa }) => groups.includes(programa.grupo.codigo));
}

/** What is planned for somebody who has just enrolled. */
export const firstActivities = (operator: string) =>
  plans.filter(({ id }) => [101, 103, 106].includes(id)).map((plan) => toActivity(operator, plan));

/** A long history, to see that the list stays quick. */
export const manyActivities = (operator: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    toActivity(operator, { ...plans[0], id: 1000 + index, title: `Registro diário ${index + 1}`, due: index % 25 }),
  );
