import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

/** The form keeps a date as eight digits, day first: "DDMMYYYY". */
export const toDigits = (date: Date) => format(date, 'ddMMyyyy');

/** Start of that day on this device; nothing when the digits are no real date. */
export function toDate(digits: unknown): Date | undefined {
  const [, day, month, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(String(digits)) ?? [];
  if (!year) return undefined;
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return toDigits(date) === digits ? date : undefined;
}

/** Month names are in English, because only servers read and write these patterns. */
const months = 'January February March April May June July August September October November December'.split(' ');
const shortMonths = months.map((name) => name.slice(0, 3));

/** The parts of a pattern: how each is written, and which text is accepted when reading. */
const units: Record<string, { written: string; read: string }> = {
  YYYY: { written: 'yyyy', read: '\\d{4}' },
  YY: { written: 'yy', read: '\\d{2}' },
  MMMM: { written: 'MMMM', read: months.join('|') },
  MMM: { written: 'MMM', read: shortMonths.join('|') },
  MM: { written: 'MM', read: '\\d{2}' },
  M: { written: 'M', read: '\\d{1,2}' },
  DD: { written: 'dd', read: '\\d{2}' },
  D: { written: 'd', read: '\\d{1,2}' },
  // Times are always written as midnight in UTC. The device's own midnight is missing on days when summer time begins.
  HH: { written: "'00'", read: '\\d{2}' },
  mm: { written: "'00'", read: '\\d{2}' },
  ss: { written: "'00'", read: '\\d{2}' },
  SSS: { written: "'000'", read: '\\d{3}' },
};
const parts = /\[([^\]]*)\]|YYYY|YY|M{1,4}|DD?|HH|mm|ss|SSS|[\s\S]/g;

/** The digits of a date by a pattern such as "DD/MM/YYYY"; without one as ISO 8601. */
export function writeDate(digits: unknown, pattern?: string | null): string | undefined {
  const date = toDate(digits);
  if (!date) return undefined;
  return (pattern || 'YYYY-MM-DD[T]HH:mm:ss[Z]').replace(parts, (part, literal?: string) =>
    part in units ? format(date, units[part].written) : (literal ?? part),
  );
}

/**
 * A date at midnight is taken as written, in any time zone, also at 2 to 5 o'clock: so UTC shows midnight in Brazil. Any
 * other time is converted to the device's time zone.
 */
function readIsoDate(text: string): string {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](.+))?$/.exec(text) ?? [];
  if (!year) return '';
  const date = parseISO(text);
  const isMoment = time && !/^0[02-5]:00/.test(time) && !Number.isNaN(date.getTime());
  return isMoment ? toDigits(date) : day + month + year;
}

function readByPattern(text: string, pattern: string): string {
  const names: string[] = [];
  const expression = pattern.replace(parts, (part, literal?: string) => {
    if (!(part in units)) return (literal ?? part).replace(/[^\w\s]/g, '\\$&');
    names.push(part[0]);
    return `(${units[part].read})`;
  });
  const found = new RegExp(`^${expression}`).exec(text)?.slice(1) ?? [];
  const find = (name: string) => found[names.indexOf(name)] ?? '';
  const year = find('Y');
  const month = String(shortMonths.indexOf(find('M').slice(0, 3)) + 1 || find('M'));
  // Two-digit years from 69 on belong to the last century.
  const century = Number(year) > 68 ? '19' : '20';
  return find('D').padStart(2, '0') + month.padStart(2, '0') + year.padStart(4, century);
}

/** The digits of a date that was written by a pattern, without one as ISO 8601. An unreadable date gives no digits. */
export function readDate(value: unknown, pattern?: string | null): string {
  const text = String(value ?? '');
  const digits = pattern ? readByPattern(text, pattern) : readIsoDate(text);
  return toDate(digits) ? digits : '';
}
