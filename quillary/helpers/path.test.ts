/*
 * Covers both ways of reading a path: within one record with a fallback, and from a named root
 * without one.
 */
import { checkValue, findInRoots } from './path';

test('the fallback is used for a path through a missing value, but not for a missing last property', () => {
  expect(checkValue({ a: { b: 2 } }, 'a.b')).toBe(2);
  expect(checkValue({ a: 1 }, 'a.b', 'x')).toBeUndefined();
  expect(checkValue({ a: 1 }, 'x.y', 'x')).toBe('x');
  // `constructor` is inherited, so the first step gives undefined, and the next name meets a
  // missing value and gives the default fallback.
  expect(checkValue({ a: 1 }, 'constructor.name')).toBe('');
});

test.each([
  ['json.pessoa.telefones[1].numero', '22'],
  ['formData.cidade', 'São Luís'],
  ['pessoa.telefones', undefined],
  ['json.nada.aqui', undefined],
  ['toString.name', undefined],
  [null, undefined],
])('%p leads to %p', (path, value) => {
  const json = { pessoa: { telefones: [{ numero: '11' }, { numero: '22' }] } };
  expect(findInRoots(path, { json, formData: { cidade: 'São Luís' } })).toBe(value);
});
