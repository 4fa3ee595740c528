import { mask } from './mask';

const date = '##/##/####';
const phone = '(##) #####-####';

test.each([
  ['12345678', date, '12/34/5678'],
  ['12/34/5678', date, '12/34/5678'],
  // No literal before the next character asks for it, so that the last one can be taken off.
  ['1234', date, '12/34'],
  ['1', '(##', '(1'],
  // A character taken off in the middle: the rest moves up.
  ['12/4/5678', date, '12/45/678'],
  // Pasted with other punctuation, and longer than the mask.
  ['tel. 11 98765.4321 ramal 2', phone, '(11) 98765-4321'],
  // The country's code has no place in a phone's mask; 55 is an area code too.
  ['+55 91 98765-4321', phone, '(91) 98765-4321'],
  ['5591987654321', phone, '(91) 98765-4321'],
  ['+55 (91) 3234-5678', '(##) ####-####', '(91) 3234-5678'],
  ['55987654321', phone, '(55) 98765-4321'],
  ['+55 55 98765-4321', phone, '(55) 98765-4321'],
  ['5591987654321', '#### #### #### ####', '5591 9876 5432 1'],
  ['12', '##%', '12%'],
  ['abc1d23', 'AAA-#X##', 'ABC-1d23'],
  ['7', '!#-#', '#-7'],
  ['', date, ''],
  [null, date, ''],
  ['123', undefined, ''],
])('%p through %p shows %p', (value, pattern, shown) => {
  expect(mask(value, pattern)).toBe(shown);
});

test('what the mask brought can be left out again', () => {
  expect(mask('12/34/5678', date, false)).toBe('12345678');
  expect(mask('+55 (11) 9', '+55 (##) #', false)).toBe('119');
});
