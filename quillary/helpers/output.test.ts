/*
 * Runs a table of fields and held values through `setOutputFormat`. It pins down which empty
 * values are left out, and when a mask or a date pattern shapes the result.
 */
import type { Field } from '../types';
import { setOutputFormat } from './output';

const options = [{ label: 'Manhã', value: 1 }];

// The date with a mask stays "25122023": the mask is handled before the date pattern, and removing
// punctuation from bare digits changes nothing.
test.each<[Partial<Field> & { type: string }, unknown, unknown]>([
  [{ type: 'text' }, 'Ana', 'Ana'],
  [{ type: 'text' }, '', undefined],
  [{ type: 'text', inputMask: '###.###' }, '123.456', '123456'],
  [{ type: 'text', inputMask: '###.###', sendMask: true }, '123.456', '123.456'],
  [{ type: 'number' }, 0, 0],
  [{ type: 'number' }, Number.NaN, undefined],
  [{ type: 'datepicker', data: { outputFormat: 'YYYY-MM-DD' } }, '25122023', '2023-12-25'],
  [{ type: 'datepicker', inputMask: '##/##/####' }, '25122023', '25122023'],
  [{ type: 'datepicker' }, '', undefined],
  [{ type: 'checkbox-single' }, '', false],
  [{ type: 'checkbox-single' }, true, true],
  [{ type: 'select' }, options, options],
  [{ type: 'file' }, [], []],
])('%j holding %j sends %j', (field, currentValue, sent) => {
  expect(setOutputFormat({ key: 'campo', ...field, data: { ...field.data, currentValue } })).toEqual(sent);
});
