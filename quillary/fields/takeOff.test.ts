import { mask } from '../helpers/mask';
import { placeBefore } from './caret';
import { takeOff } from './takeOff';

test.each([
  // Deleting the mask's punctuation: in the middle, at the end, two characters at once, and before all digits
  ['12/34/5678', '12/34|5678', '##/##/####', '12/3|5/678'],
  ['12/34/5678', '12|34/5678', '##/##/####', '1|3/45/678'],
  ['12 %', '12 |', '## %', '1|'],
  ['(11) 98', '(11)|98', '(##) #####-####', '(1|9) 8'],
  ['(11) 98', '|11) 98', '(##) #####-####', '(|11) 98'],
  // Deleting and adding a digit
  ['12/34', '12/|4', '##/##/####', '12/|4'],
  ['12/34', '129|/34', '##/##/####', '12/9|3/4'],
  // A password manager's digits, which lack only the punctuation
  ['88000-123', '88000123|', '#####-###', '88000-123|'],
])('%s made %s through %s becomes %s', (shown, entered, pattern, result) => {
  const write = (text: string) => mask(text, pattern);
  const caret = entered.indexOf('|');
  const text = entered.replace('|', '');
  const next = write(takeOff(text, shown, caret, write));
  const place = placeBefore(next, text.slice(caret));
  expect(`${next.slice(0, place)}|${next.slice(place)}`).toBe(result);
});
