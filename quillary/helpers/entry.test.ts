/*
 * Runs a table of fields with incoming values through `toEntry` and compares what each field would
 * hold. Dates come out as eight digits or empty, and masked texts get their punctuation.
 */
import type { Field } from '../types';
import { toEntry } from './entry';

// With "+55 (##) #####", "5198765" has seven characters for seven places, so its first 5 is kept.
// "555198765" has nine, so its leading 55 is matched with the mask's own.
test.each<[Partial<Field> & { type: string }, unknown, unknown]>([
  [{ type: 'datepicker', data: { outputFormat: 'DD/MM/YYYY' } }, '25/12/1980', '25121980'],
  [{ type: 'datepicker', data: { outputFormat: 'DD/MM/YYYY' } }, '25121980', '25121980'],
  [{ type: 'datepicker', data: { outputFormat: 'DD/MM/YYYY' } }, '1980-12-25', '25121980'],
  [{ type: 'datepicker' }, 'ontem', ''],
  [{ type: 'text', inputMask: '#####-###' }, '59000123', '59000-123'],
  [{ type: 'text', inputMask: '#####-###' }, 59000123, '59000-123'],
  [{ type: 'text', inputMask: '+55 (##) #####' }, '5198765', '+55 (51) 98765'],
  [{ type: 'text', inputMask: '+55 (##) #####' }, '+55 (51) 98765', '+55 (51) 98765'],
  [{ type: 'text', inputMask: '+55 (##) #####' }, '555198765', '+55 (51) 98765'],
  [{ type: 'text', inputMask: '(##) #####-####' }, '+5591987654321', '(91) 98765-4321'],
  [{ type: 'text' }, '59000123', '59000123'],
  [{ type: 'number' }, 0, 0],
])('%j holds %j as %j', (field, value, held) => {
  expect(toEntry({ key: 'campo', ...field }, value)).toBe(held);
});
