// What a member may do with an appointment at this moment.

import { newDateTime, parseDate } from '../core/helpers/dates';
import { toNumber } from '../core/helpers/values';
import type { Talvez } from '../core/types';
import type { AcoesAgenda, Agenda, Minutos, ParametrosConsultas, StatusAgenda } from './types';

type Horario = Pick<Agenda, 'dataHora' | 'dataTermino'>;

type Confirmacao = { agenda: Pick<Agenda, 'dataHora' | 'status' | 'configuracoes' | 'meeting'> } & Pick<
  ParametrosConsultas,
  'tempoPermitirConfirmarPresencaMinutos' | 'tempoToleranciaConfirmarPresencaMinutos'
>;

type SalaEspera = { agenda: Pick<Agenda, 'dataHora' | 'meeting'>; chaveUnicaUsuarioLogado: Talvez<string> } & Pick<
  ParametrosConsultas,
  'exibeSalaEsperaApenasResponsavel' | 'tempoPermitirExibicaoBotaoTeleconsulta'
>;

const MINUTE = 60_000;

// What is absent or unreadable becomes NaN, with which every comparison is false.
const instant = (dataHora: Talvez<string>) => parseDate(dataHora).getTime();
const span = (minutos: Minutos) => toNumber(minutos, Number.NaN) * MINUTE;

const end = ({ dataHora, dataTermino }: Horario, minutos: Minutos) =>
  dataTermino ? instant(dataTermino) : instant(dataHora) + span(minutos);

const isTooEarly = ({ dataHora }: Horario, minutos: Minutos) => newDateTime() < instant(dataHora) - span(minutos);

export const isStatusEncerrado = (status: Talvez<StatusAgenda>) => Boolean(status?.encerrado);

export const hasStarted = (dataHora: Talvez<string>) => instant(dataHora) < newDateTime();

export function showButtonConfirmarConsulta(given: Confirmacao & { isMeeting?: boolean }): boolean {
  const { agenda, isMeeting } = given;
  if (isMeeting || isStatusEncerrado(agenda.status) || !agenda.configuracoes?.solicitaConfirmacao) return false;
  const isTooLate = newDateTime() > instant(agenda.dataHora) + span(given.tempoToleranciaConfirmarPresencaMinutos);
  return !isTooEarly(agenda, given.tempoPermitirConfirmarPresencaMinutos) && !isTooLate;
}

export const showButtonPresencaConfirmada = (configuracoes: Talvez<AcoesAgenda>) =>
  configuracoes?.solicitaConfirmacao === false && configuracoes.agendaConfirmada === true;

export const showButtonCancelar = (configuracoes: Talvez<AcoesAgenda>, status: Talvez<StatusAgenda>) =>
  Boolean(configuracoes?.permiteCancelar) && !isStatusEncerrado(status);

/** Whether the start is at most this many minutes away, or already past. */
export const showButtonTeleconsulta = (agenda: Horario, minutos: Minutos) => !isTooEarly(agenda, minutos);

/** Whether an appointment is over. `minutos` is its length if it has no end time; a visit without one never is. */
export const showBoxTeleconsultaEfetuada = (agenda: Horario, minutos: Minutos) => newDateTime() > end(agenda, minutos);

/** Whether a teleconsultation is on right now. `minutos` is its length if it has no end time. */
export function isLive(agenda: Horario, minutos: Minutos): boolean {
  const now = newDateTime();
  return instant(agenda.dataHora) <= now && now <= end(agenda, minutos);
}

export const countPendencias = ({ meeting }: Pick<Agenda, 'meeting'>) =>
  meeting?.responsavelAtendimento?.pendencias?.length ?? 0;

export const isResponsavel = ({ meeting }: Pick<Agenda, 'meeting'>, chaveUnica: Talvez<string>) =>
  Boolean(chaveUnica) && meeting?.responsavelAtendimento?.chaveUnica === chaveUnica;

/**
 * The caller must check status, type, meeting id, the end and the telecare switch itself. A confirmation that is still due
 * doesn't count: the server may refuse it by now, and the professional waits.
 */
export function showButtonEntrarSalaEspera(given: SalaEspera): boolean {
  const { agenda } = given;
  if (!showButtonTeleconsulta(agenda, given.tempoPermitirExibicaoBotaoTeleconsulta)) return false;
  if (countPendencias(agenda) > 0) return false;
  return isResponsavel(agenda, given.chaveUnicaUsuarioLogado) || !given.exibeSalaEsperaApenasResponsavel;
}

const units = [
  [24 * 60 * MINUTE, 'dia(s)'],
  [60 * MINUTE, 'hora(s)'],
  [MINUTE, 'minuto(s)'],
] as const;

function timeLeft(dataHora: Talvez<string>, round: (count: number) => number): string | undefined {
  const left = instant(dataHora) - newDateTime();
  for (const [length, unit] of units) {
    const count = round(left / length);
    if (count > 0) return `${count} ${unit}`;
  }
}

/** "Faltam 1 hora(s)" for 90 minutes; nothing in the last minute. */
export function tempoRestante(dataHora: Talvez<string>): string | undefined {
  const left = timeLeft(dataHora, Math.floor);
  return left && `Faltam ${left}`;
}

/** "2 hora(s)" for 90 minutes. */
export const tempoRestanteArredondado = (dataHora: Talvez<string>) => timeLeft(dataHora, Math.round);
