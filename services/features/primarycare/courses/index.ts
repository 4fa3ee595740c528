import { inMinutes } from '../../../helpers/dates.ts';
import { Refusal } from '../../../server/route.ts';
import type { Read } from '../../../server/shape.ts';
import { situation } from '../activities.ts';
import { enrolledAtFirst } from '../programmes.ts';
import { programmeRoute } from '../route.ts';
import { findActivity, type Person, type ProgrammeStore, perPerson } from '../store.ts';
import { type Class, classes, courses, meetingsOf, moment } from './catalogue.ts';

const OF_COURSE = 1;
const OF_PERSON = 2;

/** The ids of a person's classes. Those who are enrolled from the start have one that has begun. */
const joined = perPerson(({ chaveUnica }) => new Set(chaveUnica in enrolledAtFirst ? [9101] : []));

const offered = (idCurso: number) =>
  classes.filter(({ course, starts }) => courses[course].codigoCurso === idCurso && starts > 0);

function findClass(idTurma: number): Class {
  const found = classes.find(({ id }) => id === idTurma);
  if (!found) throw new Refusal(404, 'Não encontramos esta turma.');
  return found;
}

const takenIn = (store: ProgrammeStore, { operator }: Person, { id, taken }: Class) =>
  taken + store.people().filter((each) => each.operator === operator && joined(each).has(id)).length;

const toRecord = (store: ProgrammeStore, person: Person, turma: Class) => ({
  codigoTurma: turma.id,
  titulo: turma.title,
  dataInicio: moment(turma.starts, turma.hour * 60),
  quantidadeMaximaParticipantes: turma.places,
  quantidadeParticipantes: takenIn(store, person, turma),
  curso: courses[turma.course],
});

function classesAskedFor(person: Person, idCurso?: number, origemTurma?: number) {
  if (origemTurma === OF_COURSE && idCurso !== undefined) return offered(idCurso);
  if (origemTurma === OF_PERSON && idCurso === undefined) return [...joined(person)].map(findClass);
  throw new Refusal(400, 'Peça as turmas de um curso (origem 1) ou, sem curso, as da pessoa (origem 2).');
}

const enrolled = {
  'idAtividade?': 'number',
  'idAtendimento?': 'number',
  'idTipoAtendimento?': 'number',
  idCurso: 'number',
  idTurma: 'number',
} as const;

/** The activity from which an enrolment comes: all three of its ids travel, or none. */
function activityOf(person: Person, { idAtividade, idAtendimento, idTipoAtendimento, idCurso }: Read<typeof enrolled>) {
  const activity = idAtividade === undefined ? undefined : findActivity(person, idAtividade);
  if (idAtendimento !== activity?.codigoAtendimento || idTipoAtendimento !== activity?.tipoAtendimento.codigo)
    throw new Refusal(400, 'O atendimento não é desta atividade.');
  if (activity && activity.tipoAtividade.curso?.codigoCurso !== idCurso)
    throw new Refusal(400, 'O curso não é desta atividade.');
  return activity;
}

const enrolment = (store: ProgrammeStore) =>
  programmeRoute(store, 'inscricaoTurmaCurso', enrolled, ({ person, payload }) => {
    const turma = findClass(payload.idTurma);
    if (!offered(payload.idCurso).includes(turma)) throw new Refusal(400, 'Este curso não oferece esta turma.');
    const activity = activityOf(person, payload);
    if (joined(person).has(turma.id)) throw new Refusal(409, 'Você já participa desta turma.');
    if (takenIn(store, person, turma) >= turma.places) throw new Refusal(409, 'Esta turma não tem mais vagas.');

    joined(person).add(turma.id);
    if (activity) Object.assign(activity, { situacao: situation(5), dataRealizado: inMinutes(0) });
    const protocolo = person.operator === 'zelumar' ? `${turma.id}${person.chaveUnica.replace('-', '')}` : undefined;
    return { mensagem: `Sua vaga na ${turma.title} está garantida.`, protocolo };
  });

const meetings = (store: ProgrammeStore) =>
  programmeRoute(store, 'listaEncontros', { idTurma: 'number', 'origemEncontro?': 'number' }, ({ person, payload }) => {
    const { idTurma, origemEncontro = OF_COURSE } = payload;
    if (![OF_COURSE, OF_PERSON].includes(origemEncontro)) throw new Refusal(400, 'A origem deve ser 1 ou 2.');
    if (origemEncontro === OF_PERSON && !joined(person).has(idTurma))
      throw new Refusal(403, 'Esta pessoa não participa desta turma.');
    return { encontros: meetingsOf(findClass(idTurma)) };
  });

export const courseRoutes = (store: ProgrammeStore) => [
  programmeRoute(store, 'listaCursos', {}, () => ({
    cursos: Object.values(courses).map(({ codigoCurso, titulo }) => ({
      codigoCurso,
      titulo,
      quantidadeTurmasDisponiveis: offered(codigoCurso).length,
    })),
  })),
  programmeRoute(store, 'listaTurmas', { 'idCurso?': 'number', 'origemTurma?': 'number' }, ({ person, payload }) => ({
    turmas: classesAskedFor(person, payload.idCurso, payload.origemTurma).map((each) => toRecord(store, person, each)),
  })),
  programmeRoute(store, 'detalheTurma', { idTurma: 'number' }, ({ person, payload }) =>
    toRecord(store, person, findClass(payload.idTurma)),
  ),
  programmeRoute(store, 'detalheEncontro', { idEncontro: 'number' }, ({ payload }) => {
    const found = classes.flatMap(meetingsOf).find(({ codigoEncontro }) => codigoEncontro === payload.idEncontro);
    if (!found) throw new Refusal(404, 'Não encontramos este encontro.');
    return found;
  }),
  meetings(store),
  enrolment(store),
];
