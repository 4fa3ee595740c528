import { mask } from './mask';

const date = '##/##/####';
const phone = '(##) #####-####';

test.each([
  ['12345678', date, '12/34/5678'],
  ['12/34/5678', date, '12/34/5678'],
  // The punctuation comes only with the next digit, so that the last digit can be deleted.
  ['1234', date, '12/34'],
  ['1', '(##', '(1'],
  // After a digit is deleted in the middle, the others move up.
  ['12/4/5678', date, '12/45/678'],
  // Pasted with other punctuation, and longer than the mask.
  ['tel. 11 98765.4321 ramal 2', phone, '(11) 98765-4321'],
  // The country code is removed, but 55 is also an area code.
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

test('the punctuation that a mask adds can be removed again', () => {
  expect(mask('12/34/5678', date, false)).toBe('12345678');
  expect(mask('+55 (11) 9', '+55 (##) #', false)).toBe('119');
});
