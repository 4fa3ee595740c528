/*
 * Checks that an `intent:` address becomes a plain one with its package and fallback page dropped,
 * and that one without a usable scheme throws.
 */
import { readIntent } from './intent';

const maps = 'package=com.example.maps;S.browser_fallback_url=https%3A%2F%2Fa.example;end';

// Other addresses come back unchanged. In the last case the "#B" survives, since the split is at
// the last "#Intent;".
test.each([
  ['tel:+551133334444', 'tel:+551133334444'],
  [`intent://a.example/maps?q=1,2#Intent;scheme=https;${maps}`, 'https://a.example/maps?q=1,2'],
  [`intent:0,0?q=Rua%20A#B#Intent;action=android.intent.action.VIEW;scheme=geo;${maps}`, 'geo:0,0?q=Rua%20A#B'],
])('%s opens %s', (url, address) => {
  expect(readIntent(url)).toBe(address);
});

// A scheme counts only as a parameter of its own after "#Intent;", so the one inside "S.a=" is not
// found. Capitals don't get "FILE" past the list of refused schemes.
test.each([
  `intent:tel:+551133334444#Intent;${maps}`,
  `intent:///data/a.pdf#Intent;scheme=FILE;${maps}`,
  'intent:alert(1)#Intent;scheme=javascript;end',
  'intent://a.example#Intent;scheme=intent;end',
  'intent://a.example#Intent;scheme=;end',
  'intent://a.example#Intent;S.a=scheme=https;end',
  'intent://a.example;scheme=https;end',
  'intent:',
])('%s opens nothing', (url) => {
  expect(() => readIntent(url)).toThrow();
});
