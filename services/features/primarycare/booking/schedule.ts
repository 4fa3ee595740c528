import type { Operator } from '../../../data/operator.ts';
import { inDays, inMinutes } from '../../../helpers/dates.ts';
import type { Doctor } from '../../booking/catalogue.ts';
import { bookingSchedule, type Slot } from '../../booking/schedule.ts';
import type { ProgrammeStore } from '../store.ts';
import { doctorsOf, openAgendaOf, specialtyOf } from './offers.ts';

const SOON = 'encaixe-';

/** In ten minutes, but still today: tomorrow has the usual times. */
const soonest = () => [inMinutes(10).replace(/:\d\d-/, ':00-'), inDays(0, '23:59')].sort()[0];

/** A teleconsultation so near that its waiting room is open as soon as it is booked. */
function soonSlot(operator: Operator, dataHora = soonest()): Slot {
  return { idAgenda: SOON + dataHora, dataHora, doctor: doctorsOf(operator)[0] };
}

interface Search {
  doctors: Doctor[];
  remote: boolean;
  day?: string;
}

function toProfessional(doctor: Doctor, slots: Slot[]) {
  const { id, nome, conselho, urlFoto, alerta, place } = doctor;
  return {
    id,
    nome,
    conselho,
    urlFoto,
    alerta,
    localAtendimento: { descricao: place.descricao },
    especialidade: specialtyOf(doctor),
    horarios: slots.map(({ idAgenda, dataHora }) => ({ idAgenda, dataHoraInicial: dataHora })),
  };
}

/** A time is taken for as long as an activity holds it, so a cancellation frees it. */
export function programmeSchedule(store: ProgrammeStore) {
  const regular = bookingSchedule();
  const takenOf = ({ key }: Operator) =>
    store
      .people()
      .filter(({ operator }) => operator === key)
      .flatMap(({ activities }) => activities.map((activity) => openAgendaOf(activity)?.idAgenda));

  const find = (operator: Operator, idAgenda: string) =>
    idAgenda.startsWith(SOON) ? soonSlot(operator, idAgenda.slice(SOON.length)) : regular.find(operator, idAgenda);

  /** Without a day: all days, of which only the first names its professionals. */
  function list(operator: Operator, { doctors, remote, day }: Search) {
    const taken = takenOf(operator);
    const isFree = ({ idAgenda }: Slot) => !taken.includes(idAgenda);
    const soon = [soonSlot(operator)].filter((slot) => remote && doctors.includes(slot.doctor) && isFree(slot));
    const days = new Set([...soon.map(({ dataHora }) => dataHora.slice(0, 10)), ...regular.days()]);
    const [first, ...later] = day ? [day] : days;
    const slotsOf = (doctor: Doctor) => [
      ...soon.filter((slot) => slot.doctor === doctor && slot.dataHora.startsWith(first)),
      ...regular.free(operator, doctor, first).filter(isFree),
    ];
    const profissionais = doctors
      .map((doctor) => toProfessional(doctor, slotsOf(doctor)))
      .filter(({ horarios }) => horarios.length > 0);
    if (doctors.length === 0 || (day && profissionais.length === 0)) return [];
    return [{ data: first, profissionais }, ...later.map((data) => ({ data, profissionais: [] }))];
  }

  return { find, list, takenOf };
}

export type ProgrammeSchedule = ReturnType<typeof programmeSchedule>;
