import { dateToHour, EnumDateFormat, formatByFormato } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';

/** Empty without a time. */
export const formatHora = (momento: Talvez<number | string>) =>
  dateToHour(formatByFormato(momento, EnumDateFormat.hourMinutes));

/** The rows' keys. They stay when newer rows come, so that an open file stays open; ids may repeat or be missing. */
export function keysOf<Row>(rows: readonly Row[], idOf: (row: Row) => unknown): string[] {
  const counts = new Map<unknown, number>();
  return rows.map((row) => {
    const id = idOf(row);
    const earlier = counts.get(id) ?? 0;
    counts.set(id, earlier + 1);
    return `${id} ${earlier}`;
  });
}

const units = [
  ['kb', 1024],
  ['mb', 1024 ** 2],
  ['gb', 1024 ** 3],
] as const;

/** The bytes in a text such as "12 KB", without fractions; undefined for an unknown unit. */
export function transformStringFileSizeToNumber(size?: string | number): number | undefined {
  if (typeof size !== 'string') return size;
  const text = size.replace(/\s/g, '').toLowerCase();
  const unit = units.find(([name]) => text.includes(name));
  if (!unit) return undefined;
  const digits = /^\d+/.exec(text.replace(unit[0], ''));
  return digits ? Number(digits[0]) * unit[1] : undefined;
}
