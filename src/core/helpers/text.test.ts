import { ligthenColor, passesFilter, removeAcentuacao, slugify, toDialable, toFilter } from './text';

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

test('a phone number loses its punctuation', () => {
  expect(toDialable('+55 (11) 91234-5678 r. 2')).toBe('5511912345678r2');
});

test('accents are removed, and nothing else', () => {
  expect(removeAcentuacao('AÇÃO  pré-natal, 2ª ø')).toBe('ACAO  pre-natal, 2ª ø');
});

test.each([
  ['ca', ['Cardiologia', 'Cirurgia Cardíaca', 'Nutrição']],
  ['zz  ', ['Cardiologia', 'Cirurgia Cardíaca', 'Nutrição']],
  ['CARDI', ['Cardiologia', 'Cirurgia Cardíaca']],
  ['Cardiologia ', ['Cardiologia']],
  ['icao', ['Nutrição']],
  ['ÇÃO', ['Nutrição']],
  [' car', ['Cirurgia Cardíaca']],
])('what is typed as "%s" leaves %j', (typed, names) => {
  const all = ['Cardiologia', 'Cirurgia Cardíaca', 'Nutrição', undefined];
  const shown = all.filter((name) => passesFilter(name, toFilter(typed)));
  expect(shown.filter(Boolean)).toEqual(names);
});

test.each([
  ['#1B8BD9', 8, '#edf6fc'],
  ['#1B8BD9', 100, '#1b8bd9'],
  ['#000000', 50, '#808080'],
  ['#1B8BD9', -5, '#ffffff'],
  ['azul', 100, '#000000'],
])('%s at %d %% is %s', (colour, percent, shade) => {
  expect(ligthenColor(colour, percent)).toBe(shade);
});
