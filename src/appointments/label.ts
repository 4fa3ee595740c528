import { dateToHour } from '../core/helpers/dates';
import type { Talvez } from '../core/types';
import { clockOfAgenda } from './clock';
import { dayOf } from './sections';
import type { Agenda } from './types';

/** Whose an appointment is and when, in the words of its card. A question about it and the outcome end with this line. */
export function toLabel(nomePaciente: Talvez<string>, clock?: Talvez<string>) {
  const day = dayOf(clock)?.split('-').reverse().join('/');
  return [nomePaciente && `Paciente: ${nomePaciente}`, day, dateToHour(clock)].filter(Boolean).join(', ');
}

export const labelOf = (agenda: Pick<Agenda, 'paciente' | 'dataHora' | 'tipoAgenda'>) =>
  toLabel(agenda.paciente?.nome, clockOfAgenda(agenda));
