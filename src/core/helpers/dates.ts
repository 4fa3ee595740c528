import { addDays as shiftDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInMinutes as countMinutes } from 'date-fns/differenceInMinutes';
import { differenceInYears as countYears } from 'date-fns/differenceInYears';
import { endOfDay } from 'date-fns/endOfDay';
import { format } from 'date-fns/format';
import { type FormatDistanceStrictOptions, formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { ptBR } from 'date-fns/locale/pt-BR';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import type { Talvez } from '../types';

/** A date as it arrives: a date value, epoch milliseconds or ISO 8601 text, local when it names no offset. */
export type Data = Date | number | string;

export const EnumDateFormat = {
  dateTime: 1,
  date: 2,
  dayMonth: 3,
  dayWeek: 4,
  dayWeekShort: 5,
  day: 6,
  monthShort: 7,
  hourMinutes: 8,
  dayMonthShort: 9,
  dateTime2: 10,
  dateShort: 11,
  year: 12,
  date2: 13,
} as const;

type IdFormato = (typeof EnumDateFormat)[keyof typeof EnumDateFormat];

const patterns: Record<number, string | undefined> = {
  [EnumDateFormat.dateTime]: 'yyyy-MM-dd HH:mm:ss',
  [EnumDateFormat.date]: 'dd/MM/yyyy',
  [EnumDateFormat.dayMonth]: 'dd/MM',
  [EnumDateFormat.dayWeek]: 'EEEE',
  [EnumDateFormat.dayWeekShort]: 'EEEEEE',
  [EnumDateFormat.day]: 'dd',
  [EnumDateFormat.monthShort]: 'LLL',
  [EnumDateFormat.hourMinutes]: 'HH:mm',
  [EnumDateFormat.dayMonthShort]: 'ddLLL',
  [EnumDateFormat.dateTime2]: "dd/MM/yyyy 'ás' HH:mm:ss",
  [EnumDateFormat.dateShort]: 'dd/MM/yy',
  [EnumDateFormat.year]: 'yyyy',
  [EnumDateFormat.date2]: 'yyyy/MM/dd',
} satisfies Record<IdFormato, string>;

/** Only this format has the months' names in English. */
const isEnglish = (formato: number) => formato === EnumDateFormat.dayMonthShort;

export const EnumMeses = [
  'Janeiro',
  'Fevereiro',
  'Março',
  'Abril',
  'Maio',
  'Junho',
  'Julho',
  'Agosto',
  'Setembro',
  'Outubro',
  'Novembro',
  'Dezembro',
];

export const EnumMesesAbreviatura = [
  'Jan.',
  'Fev.',
  'Mar.',
  'Abr.',
  'Maio',
  'Jun.',
  'Jul.',
  'Ago.',
  'Set.',
  'Out.',
  'Nov.',
  'Dec.',
];

export const EnumDias = ['Domingo', 'Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sábado'];

export const EnumDiasAbreviatura = ['Dom.', 'Seg.', 'Ter.', 'Qua.', 'Qui.', 'Sex.', 'Sáb.'];

/** @public What `compareDateASC` gives. */
export const EnumResultadoComparacaoData = { DEPOIS: 1, ANTES: -1, IGUAL: 0 } as const;

const API_DATE = 'yyyy-MM-dd';
const API_DATE_TIME = 'yyyy-MM-dd HH:mm:ss';

export const newDateTime = () => Date.now();

/** The time and the offset at the end of a date. Without a time, the "-05" of "2024-03-05" would be an offset. */
const OFFSET = /(:\d{2}(?:\.\d+)?) ?(Z|[+-]\d{2}(?::?\d{2})?)$/i;

/** The date library reads only ISO 8601, and "12" as the year 1200. */
function parseText(texto: string): Date {
  if (/^\d{13}$/.test(texto)) return new Date(Number(texto));
  const iso = texto.trim().replace(/^(\d{2})\/(\d{2})\/(\d{4})/, '$3-$2-$1');
  return /^\d{4}-?\d{2}-?\d{2}/.test(iso) ? parseISO(iso.replace(OFFSET, '$1$2')) : new Date(Number.NaN);
}

/** Reads every moment of a server, in any form that they send. What can't be read is an invalid date. */
export function parseDate(data: unknown): Date {
  if (data instanceof Date) return data;
  return typeof data === 'string' ? parseText(data) : new Date(typeof data === 'number' ? data : Number.NaN);
}

/** Midnight in some time zone. UTC shows those of Brazil as 2 to 5 o'clock. */
const MIDNIGHT = /[T ]0[02-5]:00(?::00(?:\.0+)?)? ?(?:Z|[+-]\d{2}(?::?\d{2})?)?$/i;

/** Some servers send a day, such as a due date, as midnight in another time zone, which can be the evening before here. */
export const withoutMidnight = (texto: string) => texto.replace(MIDNIGHT, '');

/** What a server has sent, but a day without its midnight. */
function findDay(data: Talvez<Data>) {
  const texto = typeof data === 'number' ? parseDate(data).toJSON() : data;
  return typeof texto === 'string' ? withoutMidnight(texto) : texto;
}

/** Reads a day as its midnight on this phone. */
const parseDay = (data: Talvez<Data>) => startOfDay(parseDate(findDay(data)));

const toMs = (data: Data) => parseDate(data).getTime();

/** The date library throws if a date is invalid. Then a screen shows `otherwise`. */
const formatOr = (otherwise: string, data: Date, pattern: string, options?: { locale: typeof ptBR }) =>
  isValid(data) ? format(data, pattern, options) : otherwise;

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export function formatByFormato(data: Talvez<Data>, formato: number): string {
  if (!data) return '-';
  const pattern = patterns[formato];
  if (!pattern) return '';
  const text = formatOr('-', parseDate(data), pattern, isEnglish(formato) ? undefined : { locale: ptBR });
  return formato === EnumDateFormat.dayWeek ? capitalised(text) : text;
}

/** What the format leaves out, such as the day, comes from the present date. */
export const parseByFormato = (texto: string, formato: number): Date =>
  parse(texto, patterns[formato] ?? '', new Date());

/** Midnight at the start of a day. Any time in the text is ignored. */
export const convertToDate = (dia: Talvez<Data>): Date | '' => (dia ? parseDay(dia) : '');

const namesOnlyDay = (texto: string) => /^[\d/-]{8,10}[T ]?$/.test(texto);

/** Null for a text that names only a day. */
export const convertToDateTime = (texto: Talvez<string>): Date | null =>
  texto && !namesOnlyDay(texto) ? parseDate(texto) : null;

/** Reads when something ends. Without an hour it lasts until its day is over. */
export function parseEnd(data: Data): Date {
  const day = findDay(data);
  return typeof day === 'string' && namesOnlyDay(day) ? endOfDay(parseDate(day)) : parseDate(data);
}

/** Always shows only the date. The format is ignored. */
export function formatDefaultDate(dia: Talvez<Data>, _formato: number = EnumDateFormat.date): string {
  const data = convertToDate(dia);
  return data ? formatOr('', data, 'dd/MM/yyyy') : '';
}

/** For the values that an operator composes itself: shows a day "yyyy-MM-dd" as a date, anything else as it is. */
export const formatIfDate = <Valor>(valor: Valor): Valor | string =>
  (/^\d{4}-\d{2}-\d{2}/.test(String(valor)) && formatDefaultDate(String(valor))) || valor;

/** Used at start-up, so it avoids the full formatter with its languages. */
const formatToApi = (data: Talvez<Date>, pattern: string) => (data && isValid(data) ? lightFormat(data, pattern) : '');

export const formatToApiDateFromDate = (data: Talvez<Date>) => formatToApi(data, API_DATE);
/** A day of a server as "yyyy-MM-dd", to compare it and to send it back. What can't be read stays. */
export const toApiDay = <Dia extends Talvez<Data>>(dia: Dia) => formatToApiDateFromDate(parseDay(dia)) || dia;
export const formatToApiDateHourFromDate = (data: Talvez<Date>) => formatToApi(data, API_DATE_TIME);

export function timestampToFormatDate(momento: Talvez<number | string>, formato: number = EnumDateFormat.date) {
  const data = parseDate(momento || null);
  return isValid(data) ? formatByFormato(data, formato) : 'Indisponível';
}

/** Removes the offset. The text then shows the time as it was on the clock of whoever wrote it. */
export const toWrittenClock = (texto: Talvez<string>) => texto?.replace(OFFSET, '$1');

/** Converts a text with an offset to this phone's time. Without an offset it already is. */
export const toPhoneClock = (texto: Talvez<string>) =>
  (texto && OFFSET.test(texto) && formatToApiDateHourFromDate(parseDate(texto))) || texto;

export const dateToHour = (texto: Talvez<string>) => texto?.match(/\d{2}:\d{2}/)?.[0] ?? '';

export function formatarDataRelativa(data: Data): string {
  const date = parseDate(data);
  if (!isValid(date)) return '-';
  const hora = format(date, 'HH:mm');
  const dia = startOfDay(date);
  const hoje = startOfDay(new Date());
  if (dia.getTime() === hoje.getTime()) return `Hoje ${hora}`;
  if (dia.getTime() === shiftDays(hoje, -1).getTime()) return `ontem ${hora}`;
  // Counts calendar days, as "hoje" and "ontem" do: 35 hours ago can be the day before yesterday.
  return `Há ${formatDistanceStrict(dia, hoje, { unit: 'day', locale: ptBR })} ${hora}`;
}

/** Days are those of the calendar: "há 1 dia", "hoje", "em 2 dias". */
export function formatDistanceToNow(data: Data, options?: FormatDistanceStrictOptions): string {
  const date = parseDate(data);
  if (!isValid(date)) return '-';
  const wording = { locale: ptBR, addSuffix: true, ...options };
  if (options?.unit !== 'day') return formatDistanceStrict(date, new Date(), wording);
  const [dia, hoje] = [startOfDay(date), startOfDay(new Date())];
  return dia.getTime() === hoje.getTime() ? 'hoje' : formatDistanceStrict(dia, hoje, wording);
}

/** The time left until a moment. Once that has passed, the minutes are negative. */
export function convertExpirationTime(momento: number) {
  const restante = momento - newDateTime();
  const minutos = Math.floor(restante / 60_000);
  return { minutos, segundos: Math.floor((restante - minutos * 60_000) / 1000) };
}

export const compareDateASC = (a: Data, b: Data) => Math.sign(differenceInMilliseconds(a, b));
/** @public */
export const compareDateDESC = (a: Data, b: Data) => compareDateASC(b, a);
export const differenceInMilliseconds = (a: Data, b: Data) => toMs(a) - toMs(b);
export const differenceInMinutes = (a: Data, b: Data) => countMinutes(parseDate(a), parseDate(b));
export const differenceInHour = (a: Data, b: Data) => differenceInHours(parseDate(a), parseDate(b));
/** @public */
export const differenceInYears = (a: Data, b: Data) => countYears(parseDate(a), parseDate(b));
/** In whole years. NaN if the day of birth is missing or can't be read. */
export const ageOf = (nascimento: Talvez<Data>) => countYears(new Date(), parseDay(nascimento));
/** @public */
export const isAfter = (a: Data, b: Data) => toMs(a) > toMs(b);
export const isPast = (data: Data) => toMs(data) < newDateTime();
export const isDatePast = (dia: Data) => parseDay(dia) < startOfDay(new Date());
export const isWithinInterval = (data: Data, inicio: Data, fim: Data) =>
  toMs(inicio) <= toMs(data) && toMs(data) <= toMs(fim);

const addSeconds = (data: Data, quantidade: number) => new Date(toMs(data) + quantidade * 1000);
export const addMinutes = (data: Data, quantidade: number) => addSeconds(data, quantidade * 60);
/** @public */
export const subMinutes = (data: Data, quantidade: number) => addMinutes(data, -quantidade);
export const addDays = (data: Data, quantidade: number) => shiftDays(parseDate(data), quantidade);
export const subDays = (data: Data, quantidade: number) => addDays(data, -quantidade);

export const addMonthsFromToday = (meses: number | string) =>
  formatToApiDateFromDate(addMonths(new Date(), Number(meses)));
export const subMonthsFromToday = (meses: number | string) => addMonthsFromToday(-Number(meses));

/** @public */
export const msToHours = (ms: number) => ms / 3_600_000;
export const msToMinutes = (ms: number) => ms / 60_000;
/** @public */
export const msToDays = (ms: number) => ms / 86_400_000;

export const isDateString = (texto: string) => /^\d{4}-\d{2}-\d{2}$/.test(texto);
export const isValidYMD = (texto: string) => isDateString(texto) && isValid(parseISO(texto));
