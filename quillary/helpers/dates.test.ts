/*
 * Tests how dates pass between their eight digits, day first, and the texts of a pattern.
 * `writeDate` and `readDate` are run against each other as well as against fixed results. For what
 * is no date, `toDate` and `writeDate` give undefined, but `readDate` gives an empty text.
 */
import { readDate, toDate, writeDate } from './dates';

test.each(['29022024', '31122023', '01011925'])('%s is a date', (digits) => {
  expect(toDate(digits)).toBeDefined();
});

test.each(['29022023', '31042024', '01132024', '00012024', '0101202', '01/01/2024', '', null, 1012024])(
  '%p is no date',
  (value) => {
    expect(toDate(value)).toBeUndefined();
  },
);

const patterns = [
  'YYYY-MM-DD',
  'DD/MM/YYYY',
  'D.M.YY',
  'YYYYMMDD',
  'DD-MMM-YYYY',
  'MMMM D, YYYY',
  'YYYY-MM-DD[T]HH:mm:ss',
  undefined,
];

// Day 5 and month 1 differ, so swapping them would show as 01052024.
test.each(patterns)('a date written as %s reads as the same day', (pattern) => {
  expect(readDate(writeDate('05012024', pattern), pattern)).toBe('05012024');
});

test('writes a date for the server', () => {
  expect(writeDate('25122023', 'YYYY-MM-DD')).toBe('2023-12-25');
  expect(writeDate('25122023', 'D/M/YYYY')).toBe('25/12/2023');
  expect(writeDate('25122023', 'DD MMM YY')).toBe('25 Dec 23');
  expect(writeDate('25122023')).toBe('2023-12-25T00:00:00Z');
  expect(writeDate('25122023', '')).toBe('2023-12-25T00:00:00Z');
  expect(writeDate('2512')).toBeUndefined();
});

test('a day on which summer time skips midnight is sent as that same day', () => {
  expect(writeDate('02111985')).toBe('1985-11-02T00:00:00Z');
  expect(readDate(writeDate('02111985'))).toBe('02111985');
});

// The last text needs a device zone more than 90 minutes behind UTC, where 01:30 still falls on 4
// March.
test('a midnight of any time zone is that day, another time the moment on this device', () => {
  const texts = ['2026-03-05T00:00:00Z', '2026-03-05T02:00:00.000Z', '2026-03-05T01:30:00Z'];
  expect(texts.map((text) => readDate(text))).toEqual(['05032026', '05032026', '04032026']);
});

test('two-digit years from 69 on belong to the last century, the others to this one', () => {
  expect([readDate('25/12/80', 'DD/MM/YY'), readDate('25/12/30', 'DD/MM/YY')]).toEqual(['25121980', '25122030']);
});

// 30 February must not roll over to 1 March, as it would in a plain `Date`.
test.each([
  ['2024-02-30', 'YYYY-MM-DD'],
  ['amanhã', 'YYYY-MM-DD'],
  ['25 Xyz 2023', 'DD MMM YYYY'],
  ['2024', undefined],
  [null, undefined],
])('%p, read by %p, is no date', (value, pattern) => {
  expect(readDate(value, pattern)).toBe('');
});
