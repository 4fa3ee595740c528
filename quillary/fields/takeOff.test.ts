import { mask } from '../helpers/mask';
import { takeOff } from './takeOff';

test.each([
  // The mask's own character in the middle, at the end, two at once, and before all that was typed
  ['12/34/5678', '1234/5678', '##/##/####', '1|3/45/678'],
  ['12 %', '12 ', '## %', '1|'],
  ['(11) 98', '(11)98', '(##) #####-####', '(1|9) 8'],
  ['(11) 98', '11) 98', '(##) #####-####', undefined],
  // A typed one, and one added
  ['12/34', '12/4', '##/##/####', undefined],
  ['12/3', '12/34', '##/##/####', undefined],
])('%s made %s through %s becomes %s', (shown, typed, pattern, result) => {
  const write = (text: string) => mask(text, pattern);
  const { typed: rest, caret } = takeOff(typed, shown, write);
  const next = write(rest);
  expect(caret === undefined ? undefined : `${next.slice(0, caret)}|${next.slice(caret)}`).toBe(result);
});
