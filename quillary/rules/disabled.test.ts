/*
 * Checks how the conditions of a disabled field are decided, by running `isDisabled` on a made-up
 * field against one shared form. The table varies a single condition at a time, over options,
 * empty values, variables and dates; the last test combines conditions into groups. The clock
 * stands still throughout, because some conditions are compared with today.
 */
import type { Condition, Field } from '../types';
import { isDisabled } from './engines';

const field = (key: string, type: string, currentValue: unknown): Field => ({ key, type, data: { currentValue } });

const form = {
  components: [
    field('nome', 'text', 'Ana'),
    field('zero', 'number', 0),
    field('plano', 'radio', { label: 'Ouro', value: 'ouro' }),
    field('sintomas', 'checkbox', [
      { label: 'Febre', value: 1 },
      { label: 'Tosse', value: 2 },
    ]),
    field('nada', 'text', null),
    {
      key: 'grupo',
      type: 'group',
      components: [field('amanha', 'datepicker', '01032024'), field('semData', 'datepicker', '')],
    },
  ],
  variables: { perfil: 'titular', saldo: 0 },
  json: {},
  formData: {},
};

// Months count from 0, so this is 29 February 2024 at 10:00. The field `amanha`, 1 March, is
// therefore exactly one day after now, across the end of a leap February.
beforeAll(() => jest.useFakeTimers().setSystemTime(new Date(2024, 1, 29, 10)));
afterAll(() => jest.useRealTimers());

/**
 * Each argument is one group: its conditions must all match, and one matching group is enough.
 */
const disables = (...groups: (Condition | null)[][]) =>
  isDisabled({ key: 'x', type: 'text', rule: { disabled: true, disabledConditional: groups as Condition[][] } }, form);

const variable = { typeWhen: 'variable' };

test.each<[string, string, unknown, Condition, boolean]>([
  ['nome', '==', 'Ana', {}, true],
  ['plano', '==', 'ouro', {}, true],
  ['sintomas', '==', 2, {}, true],
  ['sintomas', '==', 3, {}, false],
  ['nada', '!=', 'Ana', {}, false],
  ['grupo', '!=', 'Ana', {}, false],
  ['naoExiste', '!=', 'Ana', {}, false],
  ['zero', '==', undefined, {}, true],
  ['saldo', '==', undefined, variable, true],
  ['perfil', '==', 'titular', variable, true],
  ['naoExiste', '!=', 'titular', variable, false],
  ['amanha', '>', '', { typeValue: 'today' }, true],
  ['amanha', '==', 1, { typeValue: 'daysAfterNow' }, true],
  ['amanha', '>', '29022024', { typeValue: 'custom' }, true],
  ['amanha', '==', '', { typeValue: 'custom' }, false],
  ['amanha', '!=', '', { typeValue: 'algumDia' }, false],
  ['semData', '==', '', { typeValue: 'custom' }, true],
  ['semData', '!=', '29022024', { typeValue: 'custom' }, true],
  ['semData', '<', '', { typeValue: 'today' }, false],
  ['semData', '!=', 1, { typeValue: 'daysAfterNow' }, false],
])('%s %s %j %j: %p', (when, operator, value, rest, matched) => {
  // `rest` comes last so that `variable` can replace the `typeWhen` given here.
  expect(disables([{ typeWhen: 'component', when, operator, value, ...rest }])).toBe(matched);
});

test('an incomplete condition makes only its own group false', () => {
  const matched = { typeWhen: 'component', when: 'nome', operator: '==', value: 'Ana' };
  const incomplete = { ...matched, operator: '' };
  expect(disables([matched, incomplete])).toBe(false);
  expect(disables([matched, incomplete, null], [matched])).toBe(true);
  // One group without conditions doesn't match, whereas no groups at all means that the rule
  // always applies.
  expect(disables([])).toBe(false);
  expect(disables()).toBe(true);
});
