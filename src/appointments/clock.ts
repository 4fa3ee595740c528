import { formatToApiDateFromDate, toPhoneClock, toWrittenClock } from '../core/helpers/dates';
import type { Talvez } from '../core/types';
import { type Agenda, enumIDTipoConsulta } from './types';

/**
 * The date and time to show, as text without an offset: a call's in the phone's time zone, a visit's in the clinic's.
 * To compare or count, use the original text.
 */
export const clockOf = (dataHora: Talvez<string>, inPerson: boolean) =>
  inPerson ? toWrittenClock(dataHora) : toPhoneClock(dataHora);

export const clockOfAgenda = ({ dataHora, tipoAgenda }: Pick<Agenda, 'dataHora' | 'tipoAgenda'>) =>
  clockOf(dataHora, String(tipoAgenda) === enumIDTipoConsulta['Consulta presencial']);

/** A day that was chosen, "yyyy-MM-dd", unless it is over by now. */
export const unlessOver = (day: string | undefined) =>
  day && day >= formatToApiDateFromDate(new Date()) ? day : undefined;
