import { format } from 'date-fns/format';

/** The form keeps a date as eight digits, day first: "DDMMYYYY". */
export const toDigits = (date: Date) => format(date, 'ddMMyyyy');

/** Start of that day on this device; nothing when the digits are no real date. */
export function toDate(digits: unknown): Date | undefined {
  const [, day, month, year] = /^(\d\d)(\d\d)(\d{4})$/.exec(String(digits)) ?? [];
  if (!year) return undefined;
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return toDigits(date) === digits ? date : undefined;
}

/** What a pattern may hold: how each part is written, and how many digits are read for it. */
const units: Record<string, { written: string; digits: string }> = {
  YYYY: { written: 'yyyy', digits: '{4}' },
  YY: { written: 'yy', digits: '{2}' },
  MM: { written: 'MM', digits: '{2}' },
  M: { written: 'M', digits: '{1,2}' },
  DD: { written: 'dd', digits: '{2}' },
  D: { written: 'd', digits: '{1,2}' },
  HH: { written: 'HH', digits: '{2}' },
  mm: { written: 'mm', digits: '{2}' },
  ss: { written: 'ss', digits: '{2}' },
  SSS: { written: 'SSS', digits: '{3}' },
};
const parts = /\[([^\]]*)\]|YYYY|YY|MM?|DD?|HH|mm|ss|SSS|[\s\S]/g;

/** The digits of a date by a pattern such as "DD/MM/YYYY"; without one as ISO 8601. */
export function writeDate(digits: unknown, pattern?: string | null): string | undefined {
  const date = toDate(digits);
  if (!date) return undefined;
  return (pattern || 'YYYY-MM-DD[T]HH:mm:ss[Z]').replace(parts, (part, literal?: string) =>
    part in units ? format(date, units[part].written) : (literal ?? part),
  );
}

/** Midnight stands for the day as written, in any time zone; another time for the day that it falls on here. */
function readIsoDate(text: string): string {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](.+))?$/.exec(text) ?? [];
  if (!year) return '';
  const date = new Date(text);
  const isMoment = time && !time.startsWith('00:00') && !Number.isNaN(date.getTime());
  return isMoment ? toDigits(date) : day + month + year;
}

function readByPattern(text: string, pattern: string): string {
  const names: string[] = [];
  const expression = pattern.replace(parts, (part, literal?: string) => {
    if (!(part in units)) return (literal ?? part).replace(/[^\w\s]/g, '\\$&');
    names.push(part[0]);
    return `(\\d${units[part].digits})`;
  });
  const numbers = new RegExp(`^${expression}`).exec(text)?.slice(1) ?? [];
  const find = (name: string) => numbers[names.indexOf(name)] ?? '';
  const year = find('Y');
  // Of two digits, 69 to 99 mean the last century, as everywhere.
  const century = Number(year) > 68 ? '19' : '20';
  return find('D').padStart(2, '0') + find('M').padStart(2, '0') + year.padStart(4, century);
}

/** The digits of a date that was written by a pattern, without one as ISO 8601. An unreadable date gives no digits. */
export function readDate(value: unknown, pattern?: string | null): string {
  const text = String(value ?? '');
  const digits = pattern ? readByPattern(text, pattern) : readIsoDate(text);
  return toDate(digits) ? digits : '';
}
