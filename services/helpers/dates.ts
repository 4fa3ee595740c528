// São Paulo has had no summer time since 2019.
const offset = '-03:00';
const minute = 60_000;

/** A date whose UTC fields read as the clocks of São Paulo do. */
const clock = (minutes = 0) => new Date(Date.now() + (minutes - 180) * minute);

/** So many minutes from now, as "2026-03-14T09:30:00-03:00". */
export const inMinutes = (minutes: number) => clock(minutes).toISOString().slice(0, 19) + offset;

/** So many days from today, as "2026-03-14"; with a time such as "09:30", as "2026-03-14T09:30:00-03:00". */
export function inDays(days: number, time?: string): string {
  const day = inMinutes(days * 24 * 60).slice(0, 10);
  return time === undefined ? day : `${day}T${time}:00${offset}`;
}

/** A day of the month that is so many months from this one, as "2026-03-14"; its last day if it is too short. */
export function inMonths(months: number, day = 1): string {
  const now = clock();
  const date = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + months + 1, 0));
  date.setUTCDate(Math.min(day, date.getUTCDate()));
  return date.toISOString().slice(0, 10);
}

/** The year that was so many years ago. */
export const yearsAgo = (years: number) => Number(inDays(0).slice(0, 4)) - years;

/** Whether a text is written as "2026-03-14". */
export const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text);
