import { mask } from '../helpers/mask';
import { takeOff } from './takeOff';

test.each([
  // The mask's own character in the middle, at the end, two at once, and before all that was typed
  ['12/34/5678', '1234/5678', '##/##/####', '13/45/678'],
  ['12 %', '12 ', '## %', '1'],
  ['(11) 98', '(11)98', '(##) #####-####', '(19) 8'],
  ['(11) 98', '11) 98', '(##) #####-####', '(11) 98'],
  // A typed one, and one added
  ['12/34', '12/4', '##/##/####', '12/4'],
  ['12/3', '12/34', '##/##/####', '12/34'],
])('%s made %s through %s becomes %s', (shown, typed, pattern, result) => {
  const write = (text: string) => mask(text, pattern);
  expect(write(takeOff(typed, shown, write))).toBe(result);
});
