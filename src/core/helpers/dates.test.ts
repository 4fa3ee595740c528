import {
  addMonthsFromToday,
  convertExpirationTime,
  convertToDateTime,
  dateToHour,
  differenceInMinutes,
  EnumDateFormat,
  formatarDataRelativa,
  formatByFormato,
  formatDefaultDate,
  formatToApiDateHourFromDate,
  isDatePast,
  isDateString,
  isValidYMD,
  isWithinInterval,
  parseByFormato,
  parseDate,
  parseEnd,
  subMonthsFromToday,
  timestampToFormatDate,
  toPhoneClock,
  toWrittenClock,
} from './dates';

const at = (...moment: [number, number, number, number?, number?]) => {
  const [year, month, ...rest] = moment;
  return new Date(year, month - 1, ...rest);
};

afterEach(() => jest.useRealTimers());
const setNow = (now: Date) => jest.useFakeTimers({ now });

test.each([
  [EnumDateFormat.dateTime, '2024-03-05 14:30:00'],
  [EnumDateFormat.date, '05/03/2024'],
  [EnumDateFormat.dayWeek, 'Terça-feira'],
  [EnumDateFormat.dayWeekShort, 'ter'],
  [EnumDateFormat.monthShort, 'mai', '2024-05-05'],
  [EnumDateFormat.dayMonthShort, '05May', '2024-05-05'],
  [EnumDateFormat.dateTime2, '05/03/2024 ás 14:30:00'],
  [14, ''],
  [EnumDateFormat.date, '-', ''],
  [EnumDateFormat.date, '-', 0],
  [EnumDateFormat.dayWeek, '-', 'a confirmar'],
])('format %s shows %s', (formato, shown, data: string | number = '2024-03-05 14:30:00') => {
  expect(formatByFormato(data, formato)).toBe(shown);
});

// The phone's zone is three hours behind UTC.
test.each([
  ['2026-03-05', '05/03/2026', '2026-03-05 00:00:00'],
  ['05/03/2026', '05/03/2026', '2026-03-05 00:00:00'],
  ['05/03/2026 14:30', '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-03-05 14:30', '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-03-05T14:30:00.123', '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-03-05T14:30:00.000+00:00', '05/03/2026', '2026-03-05 11:30:00'],
  ['2026-03-05 14:30:00-0300', '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-03-05 14:30:00 -03:00', '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-03-05T01:30:00Z', '04/03/2026', '2026-03-04 22:30:00'],
  ['2026-03-05T00:00:00Z', '05/03/2026', '2026-03-04 21:00:00'],
  ['2026-03-05T00:00:00.000-0200', '05/03/2026', '2026-03-04 23:00:00'],
  // Midnight in summer time, which Brazil no longer has.
  ['2026-03-05T02:00:00.000Z', '05/03/2026', '2026-03-04 23:00:00'],
  [Date.UTC(2026, 2, 5), '05/03/2026', '2026-03-04 21:00:00'],
  [String(Date.UTC(2026, 2, 5, 17, 30)), '05/03/2026', '2026-03-05 14:30:00'],
  ['2026-02-30', '', ''],
  ['a confirmar', '', ''],
  ['12', '', ''],
  ['', '', ''],
  [null, '', ''],
])('%p names the day %p and the moment %p', (data, day, moment) => {
  expect([formatDefaultDate(data), formatToApiDateHourFromDate(parseDate(data))]).toEqual([day, moment]);
});

test('a text that names only a day is no date with a time', () => {
  expect(['2024-03-05', '05/03/2024', '', null].map(convertToDateTime)).toEqual([null, null, null, null]);
  expect(convertToDateTime('2024-03-05T14:30')).toEqual(at(2024, 3, 5, 14, 30));
  expect(dateToHour('2024-03-05 14:30:00')).toBe('14:30');
});

test.each([
  ['2024-03-05T00:30:00-02:00', '2024-03-05T00:30:00', '2024-03-04 23:30:00'],
  ['2024-03-05 00:30-02', '2024-03-05 00:30', '2024-03-04 23:30:00'],
  ['2024-03-05T02:30:00.000Z', '2024-03-05T02:30:00.000', '2024-03-04 23:30:00'],
  ['2024-03-05T00:30', '2024-03-05T00:30', '2024-03-05T00:30'],
  ['2024-03-05', '2024-03-05', '2024-03-05'],
  ['a confirmar', 'a confirmar', 'a confirmar'],
  [undefined, undefined, undefined],
])('%s is %s where it was written, and %s on this phone', (texto, written, phone) => {
  expect([toWrittenClock(texto), toPhoneClock(texto)]).toEqual([written, phone]);
});

test('a missing timestamp shows as "Indisponível"', () => {
  expect([0, '', null].map((momento) => timestampToFormatDate(momento))).toEqual(Array(3).fill('Indisponível'));
  expect(timestampToFormatDate(String(at(2024, 3, 5).getTime()))).toBe('05/03/2024');
});

test('a time without a day is read as a time of today', () => {
  setNow(at(2024, 3, 5, 9));
  expect(parseByFormato('14:30', EnumDateFormat.hourMinutes)).toEqual(at(2024, 3, 5, 14, 30));
});

test.each([
  ['Hoje 00:05', at(2024, 3, 6, 0, 5)],
  ['ontem 23:50', at(2024, 3, 5, 23, 50).getTime()],
  ['ontem 08:00', '2024-03-05T08:00:00'],
  // Less than 48 hours ago, but on the day before yesterday.
  ['Há 2 dias 23:00', at(2024, 3, 4, 23)],
  ['Há 3 dias 08:00', '2024-03-03 08:00:00'],
])('relative text %s', (shown, data) => {
  setNow(at(2024, 3, 6, 10));
  expect(formatarDataRelativa(data)).toBe(shown);
});

test.each(['2024-03-06', '06/03/2024', '2024-03-06T00:00:00.000Z', Date.UTC(2024, 2, 6)])(
  'what ends on %s lasts until that day is over',
  (day) => {
    expect(parseEnd(day)).toEqual(new Date(2024, 2, 6, 23, 59, 59, 999));
  },
);

test('a month is added to and subtracted from the last day of a month', () => {
  setNow(at(2024, 1, 31, 12));
  expect([addMonthsFromToday('1'), subMonthsFromToday(2)]).toEqual(['2024-02-29', '2023-11-30']);
});

test('the time left until a moment, and the time since', () => {
  setNow(at(2024, 3, 5));
  const now = Date.now();
  expect(convertExpirationTime(now + 61_000)).toEqual({ minutos: 1, segundos: 1 });
  expect(convertExpirationTime(now - 30_000)).toEqual({ minutos: -1, segundos: 30 });
});

test('comparisons take dates in any form', () => {
  setNow(at(2024, 3, 5, 12));
  expect(differenceInMinutes('2024-03-05 10:00:00', at(2024, 3, 5, 10, 1).getTime() + 59_000)).toBe(-1);
  expect(['2024-03-05T00:00:00Z', '2024-03-04', 'a confirmar'].map(isDatePast)).toEqual([false, true, false]);
  expect(isWithinInterval('2024-03-05', '2024-03-05', '2024-03-05')).toBe(true);
  expect(isWithinInterval('2024-03-05', '2024-03-06', '2024-03-04')).toBe(false);
  expect(isWithinInterval('2024-03-05', 'nunca', '2024-03-06')).toBe(false);
});

test('isDateString checks only the form of a date, isValidYMD also whether the day exists', () => {
  expect(['2024-13-45', '2023-02-29', '2024-3-5'].map(isDateString)).toEqual([true, true, false]);
  expect(['2024-13-45', '2023-02-29', '2024-02-29'].map(isValidYMD)).toEqual([false, false, true]);
});
