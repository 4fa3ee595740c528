import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { addYears } from 'date-fns/addYears';
import { startOfDay } from 'date-fns/startOfDay';

type Move = (today: Date, count: number) => Date;

/** If the month has no such day, its last day is used. */
const moves = new Map<unknown, Move>([
  ['daysBeforeNow', (today, count) => addDays(today, -count)],
  ['daysAfterNow', addDays],
  ['monthsBeforeNow', (today, count) => addMonths(today, -count)],
  ['monthsAfterNow', addMonths],
  ['yearsBeforeNow', (today, count) => addYears(today, -count)],
  ['yearsAfterNow', addYears],
]);

/** Start of the day that lies `count` days, months or years from today; nothing when that can't be read. */
export function dayFromToday(kind: unknown, count: unknown): Date | undefined {
  const move = moves.get(kind);
  if (!move || !/^-?\d{1,5}$/.test(String(count))) return undefined;
  return startOfDay(move(new Date(), Number(count)));
}
