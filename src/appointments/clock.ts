import { formatToApiDateFromDate, toApiDay, toPhoneClock, toWrittenClock } from '../core/helpers/dates';
import { asList } from '../core/helpers/values';
import type { Talvez } from '../core/types';
import { type Agenda, isDoTipo } from './types';

/**
 * The date and time to show, as text without an offset: a call's in the phone's time zone, a visit's in the clinic's.
 * To compare or count, use the original text.
 */
export const clockOf = (dataHora: Talvez<string>, inPerson: boolean) =>
  inPerson ? toWrittenClock(dataHora) : toPhoneClock(dataHora);

export const clockOfAgenda = (agenda: Pick<Agenda, 'dataHora' | 'tipoAgenda'>) =>
  clockOf(agenda.dataHora, isDoTipo(agenda, 'Consulta presencial'));

/** The days with free times, as a server sends them. They are compared with the phone's day, and go back to the server. */
export const toDays = <Day extends { data: string }>(days: Talvez<Day[]>): Day[] =>
  asList(days).map((day) => ({ ...day, data: toApiDay(day.data) }));

/** A day that was chosen, "yyyy-MM-dd", unless it is over by now. */
export const unlessOver = (day: string | undefined) =>
  day && day >= formatToApiDateFromDate(new Date()) ? day : undefined;
