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

function isCurrentMonth(dia: Dia): boolean {
  const data = readDia(dia);
  return data !== undefined && setPeriodo(data).dataInicial === setPeriodo().dataInicial;
}

/** The month before the given day's, or before the current month. */
export const getPreviousMonth = (dia?: Dia) => shiftMonth(dia, -1);

export const getNextMonth = (dia: Dia, permiteProximosPeriodos = false) =>
  permiteProximosPeriodos || !isCurrentMonth(dia) ? shiftMonth(dia, 1) : undefined;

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
