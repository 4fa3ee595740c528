import { readable } from './readable';

test.each([
  // Dark enough: as the operator chose it, or a part of it
  ['#5b2a86', 100, undefined, '#5b2a86'],
  ['#5b2a86', 40, undefined, '#815ba2'],
  // Too light: darker
  ['#ffd500', 40, undefined, '#806b00'],
  ['#000000', 40, '#eeeeee', '#6b6b6b'],
  ['rebeccapurple', 40, undefined, 'rebeccapurple'],
])('texts in %s, %p %% of it, on %p are %s', (color, part, ground, shade) => {
  expect(readable(color, part, ground)).toBe(shade);
});
