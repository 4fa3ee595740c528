import { ligthenColor, removeAcentuacao, slugify, toDialable } from './text';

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
  ['#1B8BD9', 8, '#edf6fc'],
  ['#1B8BD9', 100, '#1b8bd9'],
  ['#000000', 50, '#808080'],
  ['#1B8BD9', -5, '#ffffff'],
  ['azul', 100, '#000000'],
])('%s at %d %% is %s', (colour, percent, shade) => {
  expect(ligthenColor(colour, percent)).toBe(shade);
});
