/*
 * Checks how values from servers are read and shown. The number, position and money cases all rest
 * on the same parsing of Brazilian and plain notation, so a change to that pattern can break
 * several tables at once. The rest covers path lookup, file extensions and links.
 */
import {
  findValueIntoObject,
  formatCentsToBRL,
  formatDefaultValue,
  getExtensionFromURLFile,
  isLink,
  toNumber,
  toPosition,
} from './values';

// A repeated separator marks thousands, so "1.318.000" is 1318000, but a single one marks
// decimals, so "1.318" stays below two. "12.34.5" has no groups of three and falls back to 6,
// whereas a real 0 is kept.
test.each([
  [0, 0],
  ['0', 0],
  [1318.5, 1318.5],
  ['1318.5', 1318.5],
  ['1.318,00', 1318],
  ['1318,00', 1318],
  ['R$\u00a0-1.318.000,5', -1318000.5],
  ['1,318.25', 1318.25],
  ['1.318.000', 1318000],
  ['1.318', 1.318],
  ['-12,5', -12.5],
  [',5', 0.5],
  ['12.34.5', 6],
  ['05/03/2026', 6],
  ['', 6],
  [' ', 6],
  [null, 6],
  [undefined, 6],
  ['seis', 6],
  [Number.NaN, 6],
])('%p in place of the usual 6 counts as %p', (given, number) => {
  expect(toNumber(given, 6)).toBe(number);
});

// The number 0 counts as missing, but the text "0.0" is a valid latitude unless the longitude is
// zero too. "-23.550.520" reads as -23550520 and fails the range check.
test.each([
  ['-8,05', '-34.9', { latitude: -8.05, longitude: -34.9 }],
  ['0.0', '-51.07', { latitude: 0, longitude: -51.07 }],
  [0, -51.07, undefined],
  ['0', '0', undefined],
  ['0.0', '0,000000', undefined],
  ['-8,05', '', undefined],
  ['-23.550.520', '-46.633', undefined],
  ['-23.55', '-46.633.308', undefined],
])('the latitude %p and the longitude %p are the place %j', (latitude, longitude, place) => {
  expect(toPosition(latitude, longitude)).toEqual(place);
});

// Numbers are fixed to two decimals, while text keeps the decimals it came with.
test.each([
  [1234567.5, '1.234.567,50'],
  [-1234.5, '-1.234,50'],
  [0, '0,00'],
  ['1234.5', '1.234,5'],
  ['1234.5678', '1.234,5678'],
  ['1318,00', '1.318,00'],
  ['R$ 1.318,00', '1.318,00'],
  ['a consultar', 'a consultar'],
  ['', ''],
  [null, ''],
  [Number.NaN, ''],
])('%p reais read %p', (quantia, shown) => {
  expect(formatDefaultValue(quantia)).toBe(shown);
});

test.each([
  [123456, 'R$\u00a01.234,56'],
  ['1050', 'R$\u00a010,50'],
  [-500, 'R$\u00a05,00'],
  [undefined, ''],
])('%p cents read %p', (centavos, shown) => {
  expect(formatCentsToBRL(centavos)).toBe(shown);
});

// Each step checks the value before reading its key, so a missing last key gives undefined and not
// the default.
test('the default is given only if a key before the last one is missing', () => {
  const pessoa = { cartao: { nomeCartao: 'Ana' }, dados: null };
  expect(findValueIntoObject(pessoa, 'cartao.nomeCartao')).toBe('Ana');
  expect(findValueIntoObject(pessoa, 'cartao.via', ' ')).toBeUndefined();
  expect(findValueIntoObject(pessoa, 'dados.via', ' ')).toBe(' ');
  expect(findValueIntoObject(null, 'nome')).toBe('');
  expect(findValueIntoObject(pessoa, undefined, '-')).toBe('-');
});

// ".gz" is too short for the pattern, and ".tar" is followed by neither a query nor the end.
test.each([
  ['https://exemplo.com/file.pdf?v=1.2', '.pdf'],
  ['https://exemplo.com/foto.jpeg', '.jpeg'],
  ['https://exemplo.com/pacote.tar.gz', ''],
  ['https://exemplo.com/sem', ''],
])('extension of %s', (endereco, extensao) => {
  expect(getExtensionFromURLFile(endereco)).toBe(extensao);
});

test('only web addresses are links', () => {
  expect(['https://a.b', 'http://a.b', 'HTTPS://a.b', 'casa', 5].map(isLink)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
