import { mask } from '../helpers/mask';
import { takeOff } from './takeOff';

test.each([
  // Deleting the mask's punctuation: in the middle, at the end, two characters at once, and before all digits
  ['12/34/5678', '1234/5678', '##/##/####', '1|3/45/678'],
  ['12 %', '12 ', '## %', '1|'],
  ['(11) 98', '(11)98', '(##) #####-####', '(1|9) 8'],
  ['(11) 98', '11) 98', '(##) #####-####', undefined],
  // Deleting a typed digit, and adding one
  ['12/34', '12/4', '##/##/####', undefined],
  ['12/3', '12/34', '##/##/####', undefined],
])('%s made %s through %s becomes %s', (shown, typed, pattern, result) => {
  const write = (text: string) => mask(text, pattern);
  const { typed: rest, caret } = takeOff(typed, shown, write);
  const next = write(rest);
  expect(caret === undefined ? undefined : `${next.slice(0, caret)}|${next.slice(caret)}`).toBe(result);
});
