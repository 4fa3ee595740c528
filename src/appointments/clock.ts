import { toPhoneClock, toWrittenClock } from '../core/helpers/dates';
import type { Talvez } from '../core/types';
import { type Agenda, enumIDTipoConsulta } from './types';

/**
 * The date and time to show, as text without an offset. A call has one moment, which the phone's clock tells wherever
 * the member is; a visit keeps the clinic's hour. Whatever counts or compares takes the text as it came.
 */
export const clockOf = (dataHora: Talvez<string>, inPerson: boolean) =>
  inPerson ? toWrittenClock(dataHora) : toPhoneClock(dataHora);

export const clockOfAgenda = ({ dataHora, tipoAgenda }: Pick<Agenda, 'dataHora' | 'tipoAgenda'>) =>
  clockOf(dataHora, String(tipoAgenda) === enumIDTipoConsulta['Consulta presencial']);
