import type { FieldData } from '../types';
import { readNumber, showNumber } from './amount';

const money: FieldData = { precision: 2 };

test.each<[FieldData, unknown, string]>([
  [money, 1234.5, '1.234,50'],
  [money, 0.05, '0,05'],
  [money, 1234567.89, '1.234.567,89'],
  [{ precision: 1, decimal: '.', thousands: ' ' }, 1234.56, '1 234.6'],
  [{ precision: 2, decimal: '' }, 1234.5, '1.234,50'],
  [money, '1.234,50', '1.234,50'],
  [money, '1234.5', '1.234,50'],
  [money, '', ''],
  [{}, 0, '0'],
  [{}, 42, '42'],
  [{}, '42', '42'],
  [{}, Number.NaN, ''],
  [{}, undefined, ''],
])('%j shows %p as %p', (data, currentValue, text) => {
  expect(showNumber({ ...data, currentValue })).toBe(text);
});

test.each<[FieldData, string, number | '']>([
  // Typing or deleting a character at the end
  [money, '1.234,505', 12345.05],
  [money, '1.234,5', 123.45],
  [money, '5', 0.05],
  [money, '0,0', ''],
  [money, '', ''],
  [money, '9.999.999.999.999,999', 9999999999999.99],
  [{}, '42', 42],
  [{}, '007', 7],
  [{}, '12 anos', 12],
  [{}, '\u00a012.345.678 ', 12345678],
  [{}, '1.5000', 15000],
  [{}, '72.5', 72],
  [{}, '1234567890123456789', 123456789012345],
  [{}, '', Number.NaN],
  [{}, 'dois', Number.NaN],
])('%j reads %p as %p', (data, typed, value) => {
  expect(readNumber(typed, data)).toBe(value);
});
