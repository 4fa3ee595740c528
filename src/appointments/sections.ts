import { formatToApiDateFromDate, parseDate } from '../core/helpers/dates';
import type { Talvez } from '../core/types';
import { clockOfAgenda } from './clock';
import { isStatusEncerrado, showBoxTeleconsultaEfetuada } from './rules';
import { type Agenda, isDoTipo, type Minutos } from './types';

export const sectionTitles = {
  hoje: 'Consultas hoje',
  proximas: 'Próximas consultas',
  anteriores: 'Consultas anteriores',
} as const;

export interface SecaoConsultas {
  title: (typeof sectionTitles)[keyof typeof sectionTitles];
  data: Agenda[];
}

/** The day that a date-time text names, "yyyy-MM-dd". */
export const dayOf = (texto: Talvez<string>) => formatToApiDateFromDate(parseDate(texto)) || undefined;

/** Equal times keep their order; unreadable ones go last either way. */
export function sortByDataHora(agendas: readonly Agenda[], first: 'earliest' | 'latest'): Agenda[] {
  const sign = first === 'earliest' ? 1 : -1;
  return agendas
    .map((agenda) => ({ agenda, rank: sign * parseDate(agenda.dataHora).getTime() || Number.MAX_SAFE_INTEGER }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ agenda }) => agenda);
}

const USUAL_MINUTES = 60;

/** Those past their end come last, since a clinic may close them much later. */
export function sortByNeed(agendas: readonly Agenda[], lengthOfCall: Minutos): Agenda[] {
  const isOver = (agenda: Agenda) =>
    showBoxTeleconsultaEfetuada(agenda, (isDoTipo(agenda, 'Teleconsulta') && lengthOfCall) || USUAL_MINUTES);
  return [...agendas].sort((one, other) => Number(isOver(one)) - Number(isOver(other)));
}

function sectionOf(agenda: Agenda, today: string): keyof typeof sectionTitles {
  const day = dayOf(clockOfAgenda(agenda));
  if (isStatusEncerrado(agenda.status) || (day && day < today)) return 'anteriores';
  return day === today ? 'hoje' : 'proximas';
}

/** Today's, the coming and the earlier appointments. A cancelled one counts as earlier, whatever its day. */
export function ordenaConsultas(
  agendas: Talvez<readonly Agenda[]>,
  today = formatToApiDateFromDate(new Date()),
): SecaoConsultas[] {
  if (!Array.isArray(agendas) || agendas.length === 0) return [];
  const groups: Record<keyof typeof sectionTitles, Agenda[]> = { hoje: [], proximas: [], anteriores: [] };
  for (const agenda of agendas) groups[sectionOf(agenda, today)].push(agenda);
  return [
    { title: sectionTitles.hoje, data: sortByDataHora(groups.hoje, 'earliest') },
    { title: sectionTitles.proximas, data: sortByDataHora(groups.proximas, 'earliest') },
    { title: sectionTitles.anteriores, data: sortByDataHora(groups.anteriores, 'latest') },
  ];
}

export const upcoming = [sectionTitles.hoje, sectionTitles.proximas];

/** The appointments of these sections, as one list. */
export const pickConsultas = (agendas: Talvez<readonly Agenda[]>, secoes: SecaoConsultas['title'][], today?: string) =>
  ordenaConsultas(agendas, today).flatMap(({ title, data }) => (secoes.includes(title) ? data : []));

/** Today's appointments and the coming ones. */
export const ordenaConsultasRiruViv = (agendas: Talvez<readonly Agenda[]>) => pickConsultas(agendas, upcoming);
