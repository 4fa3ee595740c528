import type { Operator } from '../../data/operator.ts';
import { inDays } from '../../helpers/dates.ts';
import { Refusal } from '../../server/route.ts';
import { catalogueOf, type Doctor } from './catalogue.ts';

/** Days from today. */
const OFFERED = [1, 2, 3, 4, 5, 6, 7, 9, 10, 12, 14, 16, 19, 21, 24, 27, 30, 33, 37, 40];
/** A day that is offered, but has no free time when its times are requested. */
const EMPTY_DAY = 4;
/** A time that is offered every day, but always taken by somebody else first. */
const CONTESTED_TIME = '10:30';

export interface Slot {
  idAgenda: string;
  dataHora: string;
  /** With its `place` and `specialty`. */
  doctor: Doctor;
  /** Always taken by somebody else first. */
  isContested?: boolean;
}

const slotsOf = (doctor: Doctor, offset: number): Slot[] =>
  doctor.times.map((time) => ({
    idAgenda: `${doctor.id}${inDays(offset)}${time}`.replace(/\D/g, ''),
    dataHora: inDays(offset, time),
    doctor,
    isContested: time === CONTESTED_TIME,
  }));

export function checkFree({ isContested }: Slot, isTaken: boolean) {
  if (isTaken || isContested) throw new Refusal(409, 'Este horário acabou de ser ocupado. Por favor, escolha outro.');
}

/** The professionals' times, and which of them are gone. */
export function bookingSchedule() {
  const taken = new Set<string>();
  const keyOf = (operator: Operator, idAgenda: string | number) => `${operator.key}/${idAgenda}`;

  /** Finds a time that was offered, whether it is still free or not. */
  function find(operator: Operator, idAgenda: string | number): Slot {
    const slot = catalogueOf(operator)
      .doctors.flatMap((doctor) => OFFERED.flatMap((offset) => slotsOf(doctor, offset)))
      .find((offered) => offered.idAgenda === String(idAgenda));
    if (!slot) throw new Refusal(400, 'Este horário não existe na agenda.');
    return slot;
  }

  return {
    find,
    days: () => OFFERED.map((offset) => inDays(offset)),
    free(operator: Operator, doctor: Doctor, day: string): Slot[] {
      const offset = OFFERED.find((offered) => inDays(offered) === day);
      if (offset === undefined || offset === EMPTY_DAY) return [];
      return slotsOf(doctor, offset).filter(({ idAgenda }) => !taken.has(keyOf(operator, idAgenda)));
    },
    /** Books a time, or refuses it if it is taken. In both cases it is no longer offered. */
    take(operator: Operator, idAgenda: string | number): Slot {
      const slot = find(operator, idAgenda);
      const isTaken = taken.has(keyOf(operator, idAgenda));
      taken.add(keyOf(operator, idAgenda));
      checkFree(slot, isTaken);
      return slot;
    },
    reset: () => taken.clear(),
  };
}

export type Schedule = ReturnType<typeof bookingSchedule>;
