/*
 * Decides what a programme can book: which doctors and places an operator offers and which kind of
 * appointment a request means. The search and the saving both read their request through the same
 * check, so they accept the same combinations of activity, attendance and type.
 */
import type { Operator } from '../../../data/operator.ts';
import { demand } from '../../../server/route.ts';
import { catalogueOf, type Doctor, type Place, specialties } from '../../booking/catalogue.ts';
import type { Activity } from '../activities.ts';
import { findActivity, type Person } from '../store.ts';

const REMOTE = 0;
export const IN_PERSON = 1;

export const attendanceTypes = [
  { codigo: 41, titulo: 'Consulta presencial', servico: { codigo: IN_PERSON } },
  { codigo: 40, titulo: 'Teleconsulta', servico: { codigo: REMOTE } },
];

/**
 * Compared by identity, so these must be the catalogue's own objects and not copies.
 */
const attended: Doctor['specialty'][] = [specialties.general, specialties.heart, specialties.food, specialties.mind];

export const doctorsOf = (operator: Operator) =>
  catalogueOf(operator).doctors.filter(({ specialty }) => attended.includes(specialty));

/**
 * The street moves from the inner "endereco" to "rua", so the address has no field of its own
 * name.
 */
const toPlace = ({ endereco: { endereco: rua, numero, complemento, bairro, cidade }, ...place }: Place) => ({
  ...place,
  endereco: { cidade, bairro, rua, numero, complemento },
});

export const placesOf = (operator: Operator) =>
  catalogueOf(operator).places.map((place) => ({
    ...toPlace(place),
    quantidadeMedicos: doctorsOf(operator).filter((doctor) => doctor.place === place).length,
  }));

type Attendance = Record<'idAtividade' | 'idAtendimento' | 'idTipoAtendimento', string | number>;

/** The activity that is being booked, and the kind of appointment of the chosen type. */
export function readAttendance(person: Person, { idAtividade, idAtendimento, idTipoAtendimento }: Attendance) {
  const activity = findActivity(person, idAtividade);
  // Compared as text, because the search sends numbers and the saving sends texts: 5103 and '5103'
  // both fit.
  demand(String(idAtendimento) === String(activity.codigoAtendimento), 'O atendimento não é desta atividade.');
  const type = attendanceTypes.find(({ codigo }) => String(codigo) === String(idTipoAtendimento));
  demand(type, 'Este tipo de atendimento não existe.');
  // The service's code and not the type's: 41 gives 1, in person, and 40 gives 0, remote.
  return { activity, kind: type.servico.codigo };
}

/**
 * An appointment whose status is closed counts as none, which frees its time and lets the activity
 * be booked again.
 */
export const openAgendaOf = ({ agenda }: Activity) => (agenda?.status?.encerrado ? undefined : agenda);

export const specialtyOf = ({ specialty }: Doctor) => ({
  descricao: specialty.descricao,
  ...(specialty === specialties.general && { servico: { descricao: 'Medicina de família' } }),
});
