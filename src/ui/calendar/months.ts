import { EnumMeses, formatToApiDateFromDate } from '../../core/helpers/dates';

// Every month has a known height, so that a list can open at any of them.

export const TITLE_HEIGHT = 52;
export const NAMES_HEIGHT = 28;
export const WEEK_HEIGHT = 48;

export interface Mes {
  /** Its first day. */
  key: string;
  titulo: string;
  /** Where it begins in the list. */
  offset: number;
  length: number;
}

const DAYS_OF_WEEK = 7;

const countWeeks = (first: Date) => {
  const days = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
  return Math.ceil((first.getDay() + days) / DAYS_OF_WEEK);
};

/** The current month with those before and after it. */
export function listMonths(passado: number, futuro: number): Mes[] {
  const today = new Date();
  let offset = 0;
  return Array.from({ length: Math.max(0, passado + futuro + 1) }, (_, index) => {
    const first = new Date(today.getFullYear(), today.getMonth() + index - passado, 1);
    const length = TITLE_HEIGHT + NAMES_HEIGHT + countWeeks(first) * WEEK_HEIGHT;
    const titulo = `${EnumMeses[first.getMonth()]} ${first.getFullYear()}`;
    const mes = { key: formatToApiDateFromDate(first), titulo, offset, length };
    offset += length;
    return mes;
  });
}

/** The month that a day belongs to, else the nearest end of the list. */
export function findMonthIndex(meses: readonly Mes[], dia: string): number {
  const index = meses.findLastIndex(({ key }) => key <= dia);
  return Math.max(0, index);
}

/** Where the week of a day begins in the list. */
export function findOffset(meses: readonly Mes[], dia: Date): number {
  const { offset } = meses[findMonthIndex(meses, formatToApiDateFromDate(dia))];
  const first = new Date(dia.getFullYear(), dia.getMonth(), 1).getDay();
  const week = Math.floor((first + dia.getDate() - 1) / DAYS_OF_WEEK);
  return offset + TITLE_HEIGHT + NAMES_HEIGHT + week * WEEK_HEIGHT;
}
