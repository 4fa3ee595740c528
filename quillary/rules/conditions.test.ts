/*
 * Pins down when a rule's conditions are met, mostly through `isRequired`, on one shared form and
 * a fixed clock. The large table tries one condition per row. The later tests cover how conditions
 * combine into groups, what a rule without conditions does, how hiding rules differ, and which
 * fields a rule depends on. Rows that expect false with "!=" matter most: they show that an
 * unreadable condition is unmet rather than merely different.
 */
import type { Condition, Field } from '../types';
import type { RuleSource } from './conditions';
import { dependencies, isConditional, isHidden, isRequired } from './engines';

const option = (value: unknown) => ({ label: `Opção ${value}`, value });
const field = (key: string, type: string, currentValue: unknown, initialValue?: unknown): Field => ({
  key,
  type,
  data: { currentValue, initialValue },
});

/**
 * The entries are chosen for their edge cases. `datas` is the key of both a group and a text field
 * inside it, and the lookup has to reach the field. `nenhum` holds an empty list, whereas
 * `intocado` holds '', as a checkbox nobody has touched. Changing a value here can turn rows of
 * the table below.
 */
const form: RuleSource = {
  components: [
    field('nome', 'text', 'Ana', 'Ana'),
    field('vazio', 'text', '', ''),
    field('idade', 'number', 10),
    field('idadeTexto', 'text', '10'),
    field('plano', 'radio', option('ouro'), option('prata')),
    field('sintomas', 'checkbox', [option('febre'), option('tosse')], [option('tosse')]),
    field('outros', 'select', [option('tosse')]),
    field('nenhum', 'checkbox', []),
    field('intocado', 'checkbox', ''),
    field('semData', 'datepicker', ''),
    {
      key: 'datas',
      type: 'group',
      components: [
        field('hoje', 'datepicker', '31032024'),
        field('haUmMes', 'datepicker', '29022024'),
        field('nascimento', 'datepicker', '31032006'),
        field('datas', 'text', 'dentro do grupo'),
      ],
    },
    { key: 'soGrupo', type: 'group', components: [] },
  ],
  variables: { perfil: 'titular', limite: null, corte: '01012024' },
  json: { pessoa: { dependentes: [{ nome: 'Ana' }] } },
  formData: { cidade: 'Natal' },
};

// The last day of a long month, late in the evening. One month earlier has no 31st, so it falls on
// 29 February, and west of Greenwich the UTC date may already be 1 April, which shows up any mix
// of local and UTC days.
beforeAll(() => jest.useFakeTimers().setSystemTime(new Date(2024, 2, 31, 22, 30)));
afterAll(() => jest.useRealTimers());

/** The condition "when operator value". By default it compares texts, and `value` is a literal. */
const condition = (when: string, operator: string, value: unknown, rest: Condition = {}): Condition => ({
  typeWhen: 'component',
  typeCondition: 'custom',
  typeValue: 'string',
  when,
  operator,
  value,
  ...rest,
});

/**
 * Each argument is one group of conditions. `required` is switched on, so the result depends on
 * the groups alone, and the cast lets malformed ones past the type check.
 */
const requires = (...groups: unknown[]) =>
  isRequired({ key: 'x', type: 'text', validate: { required: true, requiredConditional: groups as never } }, form);

const date = { typeValue: 'date' };
const number = { typeValue: 'number' };
const variable = { typeWhen: 'variable' };
/**
 * Overrides for the defaults of `condition`, which spreads them last.
 */
const of = (typeCondition: string, rest: Condition = {}) => ({ typeCondition, ...rest });

// `sintomas` holds febre and tosse, so it meets both "==" and "!=" with tosse: one matching pair
// is enough. `nenhum` has no values to pair, so even "!=" is false. The number 10 doesn't equal
// the literal '10', which is not of the kind number, but it does equal the field `idadeTexto`,
// since there just the subject's kind is checked. For 18 years before today the limit is 31 March
// 2006, the very day in `nascimento`, so "<=" holds; for 19 it is a year earlier and fails.
test.each<[string, string, unknown, Condition, boolean]>([
  // Literals
  ['nome', '==', 'Ana', {}, true],
  ['nome', '!=', 'Ana', {}, false],
  ['nome', '>', 'Alberto', {}, true],
  ['datas', '==', 'dentro do grupo', {}, true],
  ['idade', '>=', 10, number, true],
  ['idade', '==', '10', number, false],
  ['plano', '==', 'ouro', {}, true],
  ['plano', '==', 'Opção ouro', {}, false],
  ['sintomas', '==', 'tosse', {}, true],
  ['sintomas', '!=', 'tosse', {}, true],
  ['sintomas', '==', 'dor', {}, false],
  ['nenhum', '!=', 'tosse', {}, false],
  ['intocado', '==', '', {}, true],
  ['perfil', '==', 'titular', variable, true],
  ['limite', '==', null, { ...variable, ...number }, true],
  ['limite', '==', 0, { ...variable, ...number }, false],
  // Dates, an empty one before every other
  ['hoje', '>', '01042023', date, true],
  ['semData', '==', '', date, true],
  ['semData', '==', '01012024', date, false],
  ['semData', '!=', '01012024', date, true],
  ['semData', '<', '01012024', date, true],
  ['hoje', '!=', '1/1/2024', date, false],
  // The value that the field started with
  ['nome', '==', null, of('initial'), true],
  ['vazio', '==', null, of('initial'), false],
  ['plano', '!=', null, of('initial'), true],
  ['sintomas', '==', null, of('initial'), true],
  ['perfil', '==', null, of('initial', variable), false],
  // Other fields, variables and data
  ['idade', '==', 'idadeTexto', of('component', number), true],
  ['sintomas', '==', 'outros', of('component'), true],
  ['nome', '!=', 'outros', of('component'), true],
  ['nome', '!=', 'nenhum', of('component'), false],
  ['nome', '!=', 'intocado', of('component'), false],
  ['hoje', '>', 'haUmMes', of('component', date), true],
  ['nome', '!=', 'naoExiste', of('component'), false],
  ['hoje', '>', 'corte', of('variable', date), true],
  ['nome', '!=', 'naoExiste', of('variable'), false],
  ['nome', '==', 'json.pessoa.dependentes[0].nome', of('json'), true],
  ['nome', '!=', 'formData.cidade', of('json'), true],
  ['semData', '!=', 'json.nada', of('json', date), false],
  // Distance from today, the 31st of March
  ['hoje', '==', null, of('today', date), true],
  ['hoje', '<', 0, of('daysAfterNow', date), false],
  ['hoje', '==', 0, of('daysAfterNow', date), true],
  ['haUmMes', '==', 1, of('monthsBeforeNow', date), true],
  ['haUmMes', '==', '31', of('daysBeforeNow', date), true],
  ['nascimento', '<=', 18, of('yearsBeforeNow', date), true],
  ['nascimento', '<=', 19, of('yearsBeforeNow', date), false],
  ['semData', '<', 18, of('yearsBeforeNow', date), false],
  ['hoje', '!=', 'dez', of('daysBeforeNow', date), false],
  // A condition that can't be read is not met, even with "!="
  ['naoExiste', '!=', 'Ana', {}, false],
  ['soGrupo', '!=', 'Ana', {}, false],
  ['nome', '=', 'Ana', {}, false],
  ['nome', '!=', 'Eva', { typeValue: 'texto' }, false],
  ['nome', '!=', 'Eva', { typeCondition: 'constructor' }, false],
  ['nome', '!=', 'Eva', { typeWhen: 'campo' }, false],
  ['toString', '!=', 'Eva', variable, false],
  ['nome', '!=', { toString: null }, {}, false],
])('%s %s %j %j: %p', (when, operator, value, rest, met) => {
  expect(requires([condition(when, operator, value, rest)])).toBe(met);
});

test('a rule holds if all conditions of one of its groups are met', () => {
  const [met, unmet] = [condition('nome', '==', 'Ana'), condition('naoExiste', '==', 'Ana')];
  expect(requires([met, unmet])).toBe(false);
  // Groups are alternatives, so the second one is enough although the first fails.
  expect(requires([met, unmet], [met, met])).toBe(true);
  // An empty group is met, because `every` is true for an empty list.
  expect(requires([])).toBe(true);
  // Neither 'x' nor {} is a list, and null and 7 have no `typeWhen` to find a subject with, so no
  // group is met and nothing throws.
  expect(requires([null], 'x', {}, [met, 7])).toBe(false);
});

test('a rule without conditions applies whenever it is switched on', () => {
  const unmet = [[condition('naoExiste', '==', '')]];
  const required = (validate: Field['validate']) => isRequired({ key: 'x', type: 'text', validate }, form);
  // An empty list of groups leaves the rule unconditional here, although `holds` by itself returns
  // false for one.
  expect([undefined, {}, { required: true }, { required: true, requiredConditional: [] }].map(required)).toEqual([
    false,
    false,
    true,
    true,
  ]);
  // The switch comes first: the empty group would be met, yet `required: false` wins.
  expect(required({ required: false, requiredConditional: [[]] })).toBe(false);
  expect(isHidden({ key: 'x', type: 'group', rule: { hidden: true } }, form)).toBe(true);
  expect(isHidden({ key: 'x', type: 'group', rule: { hidden: true, hiddenConditional: unmet } }, form)).toBe(false);
  // Without any groups, `conditional` gives false, unlike the switched rules above.
  expect(isConditional({ key: 'x', type: 'text', validate: { conditional: [] } }, form)).toBe(false);
});

test('a hiding rule compares lists as a whole, and can use other fields than those of the form', () => {
  const hides = (rule: Condition, components?: Field[]) =>
    isHidden({ key: 'x', type: 'text', rule: { hidden: true, hiddenConditional: [[rule]] } }, form, components);
  // The same condition is true in the table, where tosse is found in both lists. Here the two
  // lists are compared as wholes and don't count as equal.
  expect(hides(condition('sintomas', '==', 'outros', of('component')))).toBe(false);
  expect(hides(condition('plano', '!=', 'nome', of('component')))).toBe(true);
  expect(hides(condition('nome', '==', 'Ana'))).toBe(true);
  // The components passed in replace those of the form, so `nome` is Eva here. With the empty list
  // below, `nome` isn't found at all and the condition is unmet.
  expect(hides(condition('nome', '==', 'Ana'), [field('nome', 'text', 'Eva')])).toBe(false);
  expect(hides(condition('nome', '==', 'Ana'), [])).toBe(false);
});

test("lists the fields that a field's rules depend on", () => {
  const entry: Field = {
    key: 'x',
    type: 'text',
    validate: { required: true, requiredConditional: [[condition('nome', '==', 'idade', of('component'))]] },
    rule: { hiddenConditional: [[condition('plano', '==', 'ouro'), condition('perfil', '==', 'nome', variable)]] },
  };
  // `idade` is listed because the condition compares with another field. 'ouro' is a literal and
  // `perfil` a variable, so neither appears, and the 'nome' that `perfil` is compared with is a
  // literal too.
  expect(dependencies(entry)).toEqual(['nome', 'idade', 'plano']);
  // Malformed groups and conditions are skipped, as they are when rules are evaluated.
  expect(dependencies({ key: 'x', type: 'text', rule: { disabledConditional: [null, [null]] as never } })).toEqual([]);
});
