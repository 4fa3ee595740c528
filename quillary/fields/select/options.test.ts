/*
 * Tests the pure helpers behind the select lists without drawing anything: reading stored choices,
 * building an option's lines, and grouping rows into sections.
 */
import { findMember, readChosen, toFixedOptions, toSections } from './options';

const field = (currentValue: unknown) => ({ key: 'campo', type: 'select', data: { currentValue } });

test.each([
  [[{ value: 1, label: ['Um', 'primeiro'] }], [['Um', 'primeiro']]],
  [[{ value: 1, label: 'Um' }], [['Um']]],
  [[{ value: 2 }], [['Dois']]],
  [[{ value: '2' }], []],
  [{ value: 1, label: 'Um' }, []],
  ['Um', []],
  [null, []],
])('the stored %j shows %j', (stored, labels) => {
  // Only the number 2 is known. Values are compared strictly, so a stored 2 finds 'Dois', while
  // the text '2' finds nothing and is dropped.
  const known = [{ value: 2, label: ['Dois'] }];
  expect(readChosen(field(stored), known).map(({ label }) => label)).toEqual(labels);
});

test('an option shows its label and, in a field with several lines, further values of its record', () => {
  const record = { value: 1, label: ['Um', 'primeiro'], unidade: { bairro: 'Centro' } };
  // The record has nothing at 'nada', which gives a blank line instead of no line.
  const lines = [{ name: 'unidade.bairro' }, { name: 'nada' }];
  const read = (multline: boolean) => toFixedOptions({ sourceValues: [record as never], multline, lines })[0].label;
  expect([read(true), read(false)]).toEqual([
    ['Um', 'primeiro', 'Centro', ''],
    ['Um', 'primeiro'],
  ]);
  // The first record has a key that contains the dot itself, the second is a real path.
  expect([findMember({ 'a.b': 1 }, 'a.b'), findMember({ a: { b: 2 } }, 'a.b')]).toEqual([1, 2]);
});

test('chosen options are left out of the suggestions, the results and their count', () => {
  const options = [1, 2, 3].map((value) => ({ value, label: [String(value)] }));
  const titles = (search: string, results = options) =>
    toSections({ search, chosen: options.slice(0, 1), suggestions: options, results }).map(
      ({ title, data }) => `${title} ${data.map(({ value }) => value)}`,
    );
  // Two characters are below MIN_SEARCH and still show suggestions; the third switches to results.
  expect(titles('ab')).toEqual(['ITEM SELECIONADO 1', 'SUGESTÕES 2,3']);
  expect(titles('abc')).toEqual(['ITEM SELECIONADO 1', '2 RESULTADOS ENCONTRADOS 2,3']);
  // Options 1 and 2 are found but 1 is chosen, so the count is 1 and the title singular.
  expect(titles('abc', options.slice(0, 2))).toEqual(['ITEM SELECIONADO 1', '1 RESULTADO ENCONTRADO 2']);
  expect(titles('abc', options.slice(0, 1))).toEqual(['ITEM SELECIONADO 1']);
});
