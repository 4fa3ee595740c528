import { inDays } from '../../../helpers/dates.ts';

export const courses = {
  cooking: { codigoCurso: 91, titulo: 'Cozinha com menos sal', cargaHorariaEmHoras: 6 },
  diabetes: { codigoCurso: 92, titulo: 'Conviver bem com o diabetes', cargaHorariaEmHoras: 8 },
  sleep: { codigoCurso: 93, titulo: 'Sono tranquilo', cargaHorariaEmHoras: 2 },
  carers: {
    codigoCurso: 94,
    titulo: 'Cuidando de quem cuida: apoio a familiares de pessoas idosas',
    cargaHorariaEmHoras: 12,
  },
};

type Course = keyof typeof courses;

type Lesson = [titulo: string, minutes: number, place?: string, modulo?: { codigoModulo: number; titulo: string }];

const market = { codigoModulo: 1, titulo: 'No mercado' };
const stove = { codigoModulo: 2, titulo: 'No fogão' };
const basics = { codigoModulo: 3, titulo: 'Entender o diabetes' };
const routine = { codigoModulo: 4, titulo: 'Cuidados de todo dia' };

const lessons: Record<Course, Lesson[]> = {
  cooking: [
    ['Boas-vindas', 30, 'Auditório'],
    ['Como ler os rótulos', 60, 'Sala Maresia', market],
    ['Temperos que substituem o sal', 90, 'Cozinha-escola', stove],
    ['Uma feira bem feita', 60, 'Feira da Praça das Amendoeiras', market],
    ['Almoço de domingo', 120, 'Cozinha-escola', stove],
  ],
  diabetes: [
    ['O que acontece com a glicose', 90, 'Auditório', basics],
    ['Medir em casa sem erro', 60, 'Sala Maresia', routine],
    ['Remédios e insulina', 120, 'Auditório', basics],
    ['Pés, olhos e sorriso', 100, undefined, routine],
    ['Festas e viagens', 90, 'Sala Maresia', routine],
  ],
  sleep: [
    ['Por que perdemos o sono', 60, 'Por vídeo'],
    ['Uma rotina para a noite', 45, 'Por vídeo'],
  ],
  carers: [],
};

export interface Class {
  id: number;
  course: Course;
  title: string;
  /** Days from today. */
  starts: number;
  hour: number;
  places: number;
  taken: number;
}

export const classes: Class[] = [
  { id: 9101, course: 'cooking', title: 'Turma da manhã', starts: -7, hour: 9, places: 12, taken: 10 },
  { id: 9102, course: 'cooking', title: 'Turma da noite', starts: 14, hour: 19, places: 12, taken: 4 },
  { id: 9201, course: 'diabetes', title: 'Turma Girassol', starts: 10, hour: 14, places: 20, taken: 13 },
  { id: 9202, course: 'diabetes', title: 'Turma Ipê', starts: 5, hour: 18, places: 15, taken: 15 },
  { id: 9203, course: 'diabetes', title: 'Turma Jacarandá', starts: 35, hour: 8, places: 20, taken: 0 },
  { id: 9301, course: 'sleep', title: 'Turma por vídeo', starts: 8, hour: 20, places: 40, taken: 22 },
];

const twoDigits = (count: number) => String(count).padStart(2, '0');

/** As "2026-03-14 09:30:00". */
export const moment = (days: number, minutes: number) =>
  `${inDays(days)} ${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}:00`;

/** One a week. */
export const meetingsOf = ({ id, course, starts, hour }: Class) =>
  lessons[course].map(([titulo, minutes, place, modulo], week) => ({
    codigoEncontro: id * 10 + week,
    titulo,
    dataInicio: moment(starts + 7 * week, hour * 60),
    dataFim: moment(starts + 7 * week, hour * 60 + minutes),
    local: place ? { descricao: place } : null,
    modulo,
  }));
