/*
 * Checks the text helpers with tables of input and expected result: slugs, numbers to dial,
 * accents, list filters and colour mixing. Slug changes can show up in the dialling cases too,
 * because `toDialable` passes its match through `slugify`.
 */
import { ligthenColor, passesFilter, removeAcentuacao, slugify, toDialable, toFilter } from './text';

// Blanks become hyphens first, so the outer ones of " _manual: 2ª via_ " merge with the folded
// underscores and are trimmed; "ª" is dropped.
test.each([
  ['São Paulo & Rio', 'Sao-Paulo-and-Rio'],
  ['(11) 91234-5678', '11-91234-5678'],
  [' _manual: 2ª via_ ', 'manual-2-via'],
  [' ?! ', ''],
  ['&', 'and'],
  [2024, '2024'],
])('%p becomes %p', (value, name) => {
  expect(slugify(value)).toBe(name);
});

// "5548999990101" loses its 55 because eleven digits follow, while "55999990101" keeps it as an
// area code, with only nine behind it.
test.each([
  ['(48) 3000-0101 r. 22', '4830000101'],
  ['(48) 3000-0101 / 3000-0102', '4830000101'],
  ['3222-1010 3222-1011', '32221010'],
  ['Recepção 1: 48 9 9999-0101 (24h)', '48999990101'],
  ['+55 (48) 3000-0101', '4830000101'],
  ['5548999990101', '48999990101'],
  ['+55 0800 400 4102', '08004004102'],
  ['(55) 3222-1010', '5532221010'],
  ['55 55 3222-1010', '5532221010'],
  ['55999990101', '55999990101'],
  ['(0xx48) 3000-0101', '4830000101'],
  ['048 3000-0101', '04830000101'],
  ['0800 12 3456 ou 4003-1234', '0800123456'],
  ['4003-1234 (capitais) ou 0800 400 4102', '40031234'],
  ['192 (SAMU)', '192'],
  ['SAMU: 192', '192'],
  ['Resgate 193', '193'],
  ['ramal 192', 'ramal192'],
  ['Peça o ramal 192', 'Pecaoramal192'],
  ['Ramal nº 192', 'Ramaln192'],
  ['ramal 22 / 3222-1010', '32221010'],
  ['r. (48) 3222-1010', '4832221010'],
  ['5576-4522 / 5576-4848', '55764522'],
  ['3222-1010, 3222-1011', '32221010'],
  ['48 / 3222-1010 | 3222-1011', '4832221010'],
  ['+54 9 11 4000-0101', '5491140000101'],
  ['não tem', 'naotem'],
])('"%s" dials %s', (phone, number) => {
  expect(toDialable(phone)).toBe(number);
});

// "ª" and "ø" have no canonical decomposition, so NFD leaves no mark to strip.
test('accents are removed, and nothing else', () => {
  expect(removeAcentuacao('AÇÃO  pré-natal, 2ª ø')).toBe('ACAO  pre-natal, 2ª ø');
});

/**
 * The two apostrophes differ on purpose: each name is searched with the other kind.
 */
const all = ['Cardiologia', 'Cirurgia Cardíaca', 'Nutrição', "Olho d'Água", 'Herval d’Oeste'];

test.each([
  ['ca', all],
  ['zz  ', all],
  ['CARDI', ['Cardiologia', 'Cirurgia Cardíaca']],
  ['Cardiologia ', ['Cardiologia']],
  ['icao', ['Nutrição']],
  ['ÇÃO', ['Nutrição']],
  ['d’Água ', ["Olho d'Água"]],
  ["d'oeste", ['Herval d’Oeste']],
  [' car', ['Cirurgia Cardíaca']],
])('what is typed as "%s" leaves %j', (typed, names) => {
  // The entry without a name shows that a missing text doesn't throw; it is dropped before
  // comparing.
  const shown = [...all, undefined].filter((name) => passesFilter(name, toFilter(typed)));
  expect(shown.filter(Boolean)).toEqual(names);
});

// At 8 %, the channel 1B is 27 + 0.92 × 228 = 236.76, rounded to 237, or ed.
test.each([
  ['#1B8BD9', 8, '#edf6fc'],
  ['#1B8BD9', 100, '#1b8bd9'],
  ['#000000', 50, '#808080'],
  ['#1B8BD9', -5, '#ffffff'],
  ['azul', 100, '#000000'],
])('%s at %d %% is %s', (colour, percent, shade) => {
  expect(ligthenColor(colour, percent)).toBe(shade);
});
