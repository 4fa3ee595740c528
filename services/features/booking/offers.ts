import { beneficiariosOf, type Member } from '../../data/members.ts';
import type { Operator } from '../../data/operator.ts';
import { isDay } from '../../helpers/dates.ts';
import { matches } from '../../helpers/text.ts';
import { forMembers, hub, Refusal } from '../../server/route.ts';
import { BY_VIDEO, catalogueOf, type Doctor, IN_PERSON, specialties } from './catalogue.ts';
import type { Schedule } from './schedule.ts';

const ofBooking = { tipoAgenda: 'text', paciente: 'record' } as const;

interface Wishes {
  tipoAgenda: string;
  paciente: Record<string, unknown>;
  idLocal?: unknown;
  idEspecialidade?: unknown;
  idServico?: unknown;
  idProfissional?: unknown;
  nomeProfissional?: string;
}

function check(member: Member, { tipoAgenda, paciente, idLocal }: Wishes) {
  if (tipoAgenda !== IN_PERSON && tipoAgenda !== BY_VIDEO) throw new Refusal(400, '"tipoAgenda" deve ser "1" ou "2".');
  if (tipoAgenda === BY_VIDEO && idLocal) throw new Refusal(400, 'Uma teleconsulta não tem "idLocal".');
  // A member with several profiles may send a contract instead of a person.
  const isOfFamily = beneficiariosOf(member.payload).some(({ chaveUnica }) => chaveUnica === paciente.chaveUnica);
  if (paciente.chaveUnica ? !isOfFamily : !paciente.numeroContrato)
    throw new Refusal(400, 'O paciente não faz parte do seu grupo familiar.');
}

const serviceOf = ({ specialty }: Doctor, idServico: unknown) =>
  specialty.tipoServico?.find((service) => service.idServico === idServico);

function findDoctors(operator: Operator, wishes: Wishes) {
  const { tipoAgenda, idLocal, idEspecialidade, idServico, idProfissional, nomeProfissional } = wishes;
  return catalogueOf(operator).doctors.filter(
    (doctor) =>
      !(doctor.onlyInPerson && tipoAgenda === BY_VIDEO) &&
      (!idLocal || doctor.place.id === idLocal) &&
      (!idEspecialidade || doctor.specialty.id === idEspecialidade) &&
      (!idServico || serviceOf(doctor, idServico)) &&
      (!idProfissional || doctor.id === idProfissional) &&
      matches(doctor.nome, nomeProfissional ?? ''),
  );
}

function listProfessionals(schedule: Schedule, operator: Operator, wishes: Wishes, day: string) {
  const all = findDoctors(operator, wishes).map((doctor) => {
    const { place, specialty, times: _, onlyInPerson: __, ...person } = doctor;
    return {
      ...person,
      localAtendimento: place,
      especialidade: { id: specialty.id, descricao: specialty.descricao, servico: serviceOf(doctor, wishes.idServico) },
      horarios: schedule.free(operator, doctor, day).map(({ idAgenda, dataHora }) => ({ idAgenda, dataHora })),
    };
  });
  return all.filter(({ horarios }) => horarios.length > 0);
}

/** Without `day` it lists all days, but the professionals of the first one only. */
function listDays(schedule: Schedule, operator: Operator, wishes: Wishes, day?: string) {
  if (day && !isDay(day)) throw new Refusal(400, '"data" deve ser "yyyy-MM-dd".');
  const [first, ...later] = day ? [day] : schedule.days();
  const profissionais = listProfessionals(schedule, operator, wishes, first);
  if (profissionais.length === 0 && (day || findDoctors(operator, wishes).length === 0)) return [];
  return [{ data: first, profissionais }, ...later.map((data) => ({ data, profissionais: [] }))];
}

/** What can be booked: specialties, places and free times. */
export const offerRoutes = (schedule: Schedule) => [
  hub({
    ...forMembers,
    path: '/consultas/especialidades',
    body: { ...ofBooking, idLocal: 'any' },
    handle: ({ member, operator, payload }) => {
      check(member, payload);
      const attended = findDoctors(operator, payload).map(({ specialty }) => specialty.id);
      const especialidades = Object.values(specialties).filter(({ id }) => !payload.idLocal || attended.includes(id));
      return { data: { especialidades } };
    },
  }),
  hub({
    ...forMembers,
    path: '/consultas/locais',
    body: { ...ofBooking, idEspecialidade: 'any', idServico: 'any' },
    handle: ({ member, operator, payload }) => {
      check(member, payload);
      const doctors = findDoctors(operator, payload);
      const locais = catalogueOf(operator)
        .places.map((place) => ({ ...place, quantidadeMedicos: doctors.filter((one) => one.place === place).length }))
        .filter(({ quantidadeMedicos }) => quantidadeMedicos > 0 || !payload.idEspecialidade);
      return { data: { locais, alertaPrincipal: 'Leve um documento com foto e o seu cartão do plano.' } };
    },
  }),
  hub({
    ...forMembers,
    path: '/consultas/horarios',
    body: {
      ...ofBooking,
      'data?': 'text',
      'idLocal?': 'any',
      'idEspecialidade?': 'any',
      'idServico?': 'any',
      'idProfissional?': 'id',
      'nomeProfissional?': 'text',
    },
    handle: ({ member, operator, payload }) => {
      check(member, payload);
      if (!payload.idEspecialidade && !payload.idProfissional && !payload.nomeProfissional)
        throw new Refusal(400, 'Informe a especialidade, o profissional ou o nome dele.');
      return { data: { profissionaisAgendas: listDays(schedule, operator, payload, payload.data) } };
    },
  }),
];
