/*
 * Checks the text that a saved answer is read as, and which fields end up in which group. The
 * first table calls the entries of `formats` directly, without drawing anything. The second runs
 * `buildGroups` on small forms and compares the keys left in each group.
 */
import type { Field, FieldData } from '../types';
import { formats } from './formats';
import { buildGroups } from './groups';

// With a precision, '123456.789' is rounded to "123456.79" and then written as "123.456,79".
// -0.001 rounds to "0.00", so its minus sign is dropped. Without a precision the answer is shown
// as it was saved.
test.each<[string, FieldData, string[], Partial<Field>?]>([
  ['number', { currentValue: 1000000, precision: 2 }, ['1.000.000,00']],
  ['number', { currentValue: '123456.789', precision: 2 }, ['123.456,79']],
  ['number', { currentValue: '1.318,00', precision: 2 }, ['1.318,00']],
  ['number', { currentValue: '-12,5', precision: 2 }, ['-12,50']],
  ['number', { currentValue: 'a apurar', precision: 2 }, ['a apurar']],
  ['number', { currentValue: -1234.5, precision: 1, decimal: '.', thousands: ' ' }, ['-1 234.5']],
  ['number', { currentValue: -0.001, precision: 2 }, ['0,00']],
  ['number', { currentValue: '', precision: 2 }, ['0,00']],
  ['number', { currentValue: 0 }, ['0']],
  ['number', { currentValue: '' }, ['-']],
  ['text', { currentValue: '88000100' }, ['88000-100'], { inputMask: '#####-###' }],
  ['text', { currentValue: [{ value: 1 }] }, ['-']],
  ['datepicker', { currentValue: '25122023' }, ['25/12/2023']],
  ['datepicker', { currentValue: '' }, ['-']],
  ['select-api', { currentValue: [{ value: 1, label: [null, 'Clínica', 'Rua A'] }, { value: 2 }] }, ['Clínica', '-']],
  ['select', { currentValue: '' }, [' - ']],
  ['checkbox', { currentValue: 'sim' }, []],
  ['radio', { currentValue: { value: 1 } }, ['-']],
  ['help-block', { currentValue: '' }, []],
])('a %s with %j reads %j', (type, data, lines, ...[more]) => {
  expect(formats.get(type)?.lines({ key: 'campo', type, data, ...more })).toEqual(lines);
});

const hidden = { rule: { hidden: true } };
const marked = { dataListLabel: true };
const field = (key: string, more?: Partial<Field>): Field => ({ key, type: 'text', ...more });
/**
 * The groups share one key, which does no harm here because `buildGroups` doesn't look at the keys
 * of groups.
 */
const group = (components: Field[], more?: Partial<Field>) => field('grupo', { type: 'group', components, ...more });
const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((key) => field(key));

// An expected 'cd' means that c and d share one group. In the second row the limit of 2 is spent
// on a and b, so c and d are gone. In the summary row both marked fields stay although `size` is
// 1, because that limit is skipped once a summary has fields.
test.each([
  ['loose fields keep their places', [a, group([b]), c, d], {}, ['a', 'b', 'cd']],
  ['a limit cuts a group', [group([a]), group([b, c]), d], { size: 2 }, ['a', 'b']],
  ['a limit of 0 is none', [a, b], { size: 0 }, ['ab']],
  ['hidden fields do not count', [group([field('x', hidden)]), field('y', hidden), a, b], { size: 1 }, ['a']],
  ['a hidden group does', [group([a], hidden), b], { size: 1 }, ['a']],
  [
    'a summary has the marked fields',
    [a, field('x', marked), group([b]), group([c, field('y', marked)])],
    { size: 1, dataList: true },
    ['x', 'y'],
  ],
  ['without visible marks, the first two', [field('x', { ...marked, ...hidden }), a, b, c], { dataList: true }, ['ab']],
])('%s', (_what, components, limit, keys) => {
  const groups = buildGroups({ components, variables: {}, json: {} }, limit);
  expect(groups.map((entry) => entry.components.map(({ key }) => key).join(''))).toEqual(keys);
});
