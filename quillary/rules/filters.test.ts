/*
 * Checks which filters `filterValues` sends for a form. Each table row gives one source, a
 * required type and the values expected: a value of another type or from a missing field leaves
 * the filter out, while a definition that can't be read throws.
 */
import { filterValues } from './filters';

/**
 * 31 February in `data` is no readable date and `plano` holds a list, so neither passes the type
 * its row requires.
 */
const form = {
  components: [
    { key: 'cidade', type: 'text', data: { currentValue: '' } },
    { key: 'plano', type: 'select', data: { currentValue: [{ label: 'Ouro', value: 1 }] } },
    { key: 'data', type: 'datepicker', data: { currentValue: '31022024' } },
  ],
  variables: { limite: null },
  json: { a: { b: 'x' } },
  formData: { c: true },
};

const filter = (typeCondition: string, typeValue: string, value: unknown) => [
  { typeCondition, typeValue, value, operator: '==' },
];

test.each<[string, string, unknown, unknown[]]>([
  ['custom', 'number', 3, [3]],
  ['custom', 'string', 3, []],
  ['component', 'string', 'cidade', ['']],
  ['component', 'string', 'plano', []],
  ['component', 'date', 'data', []],
  ['component', 'date', 'naoExiste', []],
  ['variable', 'number', 'limite', [null]],
  ['variable', 'date', 'naoExiste', []],
  ['json', 'string', 'json.a.b', ['x']],
  ['json', 'boolean', 'formData.c', [true]],
  ['json', 'string', 'a.b', []],
])('%s %s %p sends %j', (typeCondition, typeValue, value, sent) => {
  const filters = sent.map((item) => ({ value: item, operator: '==' }));
  // Only the first condition of an entry is read, so the second must leave no trace in the result.
  const entry = [...filter(typeCondition, typeValue, value), ...filter('custom', 'string', 'never sent')];
  expect(filterValues({ filterGroup: [entry] }, form)).toEqual({ filter_group: filters, filter_subGrouper: [] });
  expect(filterValues({ filterSubGroup: [entry] }, form).filter_subGrouper).toEqual(filters);
});

test('an unreadable filter fails instead of showing every record', () => {
  const read = (entry: ReturnType<typeof filter>) => () => filterValues({ filterGroup: [entry] }, form);
  expect(read([])).toThrow();
  expect(read(filter('today', 'date', ''))).toThrow();
  // An empty list is of kind 'array', yet filters don't accept that type.
  expect(read(filter('custom', 'array', []))).toThrow();
});
