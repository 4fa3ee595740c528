import { addDays, convertToDate, formatToApiDateFromDate } from '../../core/helpers/dates';
import { store } from '../../core/store';
import { applyAlpha, getColors, getCorPrimariaAplicacao } from '../theme';
import type { Periodo } from './slice';

// Days are texts "yyyy-MM-dd", so they can be compared as texts. An empty text means that there is no day.

type Dia = string | null | undefined;

/** How a day of a period is drawn, and what a screen reader adds to its date. */
interface MarcaDia {
  startingDay?: boolean;
  endingDay?: boolean;
  selected?: boolean;
  color?: string;
  textColor?: string;
  accessibilityLabel?: string;
}

export type MarcasDias = Record<string, MarcaDia>;

const isSelectedDay = (inicio: Dia, fim: Dia) => Boolean(inicio) && inicio === fim;

export const isValid = (inicio: Dia, fim: Dia) => Boolean(inicio && fim && inicio <= fim);

/** The end of a period, no later than the last day allowed. */
export function setDataFinal(fim: Dia, maxDate?: Dia): string {
  if (!fim) return '';
  return maxDate && maxDate < fim ? maxDate : fim;
}

/**
 * The period after a press on a day: adds a missing date, removes a date that is pressed again, or starts a new period.
 */
export function setDate(inicio: Dia, fim: Dia, dia: string): Periodo {
  if (inicio && !fim) return { dataInicial: inicio, dataFinal: dia };
  if (dia === inicio || dia === fim) {
    return { dataInicial: dia === inicio ? '' : (inicio ?? ''), dataFinal: dia === fim ? '' : (fim ?? '') };
  }
  return { dataInicial: dia, dataFinal: inicio ? '' : (fim ?? '') };
}

const nextDay = (dia: string) => formatToApiDateFromDate(addDays(convertToDate(dia), 1));

/** The days strictly between two. */
function listBetween(inicio: string, fim: string): string[] {
  const dias: string[] = [];
  for (let dia = nextDay(inicio); dia && dia < fim; dia = nextDay(dia)) dias.push(dia);
  return dias;
}

/** The marks of a period, in the operator's colour. */
export function setDateInterval(inicio: Dia, fim: Dia): MarcasDias {
  const color = getCorPrimariaAplicacao(store.getState());
  const textColor = getColors().branco;
  const ponta = { color, textColor };
  if (inicio && isSelectedDay(inicio, fim)) {
    const dia = { ...ponta, selected: true, startingDay: true, endingDay: true, accessibilityLabel: 'selecionado' };
    return { [inicio]: dia };
  }
  const marcas: MarcasDias = {};
  if (inicio && fim) {
    const meio = { color: applyAlpha(color, 60), textColor, accessibilityLabel: 'no período' };
    for (const dia of listBetween(inicio, fim)) marcas[dia] = meio;
  }
  if (inicio) marcas[inicio] = { ...ponta, startingDay: true, accessibilityLabel: 'início do período' };
  if (fim) marcas[fim] = { ...ponta, endingDay: true, accessibilityLabel: 'fim do período' };
  return marcas;
}
