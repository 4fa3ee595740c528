import { convertToDate, EnumMeses, formatToApiDateFromDate } from '../../../core/helpers/dates';
import type { Talvez } from '../../../core/types';
import type { Periodo } from '../../../ui/calendar';

type Dia = Talvez<string>;

function readDia(dia: Dia): Date | undefined {
  const data = convertToDate(dia);
  return data && !Number.isNaN(data.getTime()) ? data : undefined;
}

/** The calendar month of a moment. */
export function setPeriodo(momento: Date | number = Date.now()): Periodo {
  const data = new Date(momento);
  return {
    dataInicial: formatToApiDateFromDate(new Date(data.getFullYear(), data.getMonth(), 1)),
    dataFinal: formatToApiDateFromDate(new Date(data.getFullYear(), data.getMonth() + 1, 0)),
  };
}

function shiftMonth(dia: Dia, meses: number): Periodo {
  const data = readDia(dia) ?? new Date();
  return setPeriodo(new Date(data.getFullYear(), data.getMonth() + meses, 1));
}

/** Later months count too: the newest statement may begin in the month before its own. */
function isCurrentMonth(dia: Dia): boolean {
  const data = readDia(dia);
  return data !== undefined && setPeriodo(data).dataInicial >= setPeriodo().dataInicial;
}

/** From the 21st on, the statement after one from the 21st to the 20th has begun, before the month of its own. */
const isNewest = (dia: Dia, mesPedido: Dia) =>
  isCurrentMonth(dia) || (isCurrentMonth(mesPedido) && new Date().getDate() < Number(readDia(dia)?.getDate()));

/** The month before the given day's, or before the current month. */
export const getPreviousMonth = (dia?: Dia) => shiftMonth(dia, -1);

/** The requested month is another one than that of the given day if the statement began before it. */
export const getNextMonth = (dia: Dia, permiteProximosPeriodos = false, mesPedido = dia) =>
  permiteProximosPeriodos || !isNewest(dia, mesPedido) ? shiftMonth(mesPedido, 1) : undefined;

/**
 * The requested month, if its statement begins in the month before, as from the 21st to the 20th. Counted from there, the
 * next month would be the same one again. Some statements don't name their end.
 */
export function findMesPedido({ dataInicial }: Periodo, inicio: Dia, fim: Dia): string | undefined {
  const comeco = readDia(inicio);
  if (!comeco || shiftMonth(inicio, 1).dataInicial !== dataInicial) return undefined;
  const ultimo = readDia(fim);
  const terminaNoMes = ultimo ? setPeriodo(ultimo).dataInicial === dataInicial : comeco.getDate() > 1;
  return terminaNoMes ? dataInicial : undefined;
}

export function formatTitleMesAno(dia?: Dia): { mes: string; ano: number | '' } {
  const data = readDia(dia);
  return data ? { mes: EnumMeses[data.getMonth()], ano: data.getFullYear() } : { mes: '', ano: '' };
}

/** The six months before the current one, most recent first. */
export const setAtalhoProximosMeses = () =>
  [1, 2, 3, 4, 5, 6].map((meses) => {
    const periodo = shiftMonth(undefined, -meses);
    return { ...formatTitleMesAno(periodo.dataInicial), periodo };
  });
