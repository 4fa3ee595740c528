import { isGiven } from '../events/compare';
import type { FieldData } from '../types';

/** With more digits, a number would no longer be exact. */
const MAX_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, '').replace(/^0+/, '').slice(0, MAX_DIGITS);

/** Without a separator, an amount would look a hundred times as high. */
const decimalOf = ({ decimal }: FieldData) => decimal || ',';

/** The digits as an amount, the last ones after the separator: 123450 is 1.234,50. */
function write(digits: string, precision: number, data: FieldData): string {
  const padded = digits.padStart(precision + 1, '0');
  const whole = padded.slice(0, -precision).replace(/\B(?=(\d{3})+$)/g, () => data.thousands ?? '.');
  return whole + decimalOf(data) + padded.slice(-precision);
}

/** Reads a text from a server, which may be a plain number or be formatted like the field's own. */
export function toAmount(text: string, data: FieldData): number {
  const plain = Number(text);
  if (!Number.isNaN(plain) || /[^\d\s.,R$-]/.test(text)) return plain;
  const [whole, fraction = ''] = text.split(decimalOf(data));
  return Number(`${whole.replace(/[^\d-]/g, '')}.${fraction}`);
}

/** What the entry of a number field shows. */
export function showNumber(data: FieldData = {}): string {
  const { currentValue } = data;
  const precision = Number(data.precision) || 0;
  if (!isGiven(currentValue)) return '';
  const text = String(currentValue);
  const value = toAmount(text, data);
  if (Number.isNaN(value)) return typeof currentValue === 'string' ? text : '';
  return precision > 0 ? write(digitsOf(value.toFixed(precision)), precision, data) : text;
}

/** The points in 12.345.678, and in 1.500 while its next digit is typed. */
const THOUSANDS = /\.(?=\d{3})/g;

const toWhole = (typed: string) => typed.replace(THOUSANDS, '').trim().slice(0, MAX_DIGITS);

/** The number in a typed text. An amount of zero or without digits gives an empty text. */
export function readNumber(typed: string, data: FieldData = {}): number | '' {
  const precision = Number(data.precision) || 0;
  if (precision > 0) return Number(digitsOf(typed)) / 10 ** precision || '';
  return Number.parseInt(toWhole(typed), 10);
}

/**
 * The same number with the zeros that were typed before it, an amount with the field's punctuation, a whole number with the
 * fraction that it will lose.
 */
export function punctuate(typed: string, data: FieldData = {}): string {
  const precision = Number(data.precision) || 0;
  if (precision > 0) return write(typed.replace(/\D/g, ''), precision, data);
  return /^-?[\d.,]*/.exec(toWhole(typed))?.[0] ?? '';
}
