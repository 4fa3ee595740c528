import { mask } from '../helpers/mask';
import { takeInLogin, takeInMasked, takeInNumber } from './takeIn';

const phone = '(##) #####-####';
const cpf = '###.###.###-##';

test.each([
  [phone, '', '+55 (91) 98765-4321', '(91) 98765-4321'],
  [phone, '(11) 91234-5678', '+55 91 98765-4321', '(91) 98765-4321'],
  [phone, '(55) 91234-5678', '5555912345678', '(55) 91234-5678'],
  // Two more digits in a full number of area code 55: at its end, in its middle and at its start
  [phone, '(55) 91234-5678', '(55) 91234-567890', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '(55) 91290034-5678', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '90(55) 91234-5678', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '(+55) 91234-5678', '(55) 91234-5678'],
  // Pasted digits are cut to the free space
  [phone, '(11) 95678-12', '(11) 912345678-12', '(11) 91256-7812'],
  [cpf, '', '\u00a0410.100.001-87\n', '410.100.001-87'],
  [cpf, '410.100.001-87', 'CPF: 410 100 002 / 68', '410.100.002-68'],
  [cpf, '410.100.001-87', '410.9100.001-87', '410.100.001-87'],
  ['AAA-#X##', '', ' abc - 1d23 ', 'ABC-1d23'],
  ['!A-###', 'A-123', 'A-1423', 'A-123'],
])('through %s, %p made %p becomes %s', (pattern, shown, entered, result) => {
  expect(mask(takeInMasked(entered, shown, pattern), pattern)).toBe(result);
});

test.each([
  ['', ' 410.100.001-87', '41010000187'],
  ['', '4101000018\u00a0', '4101000018'],
  ['410.100.001', '410.100.001-87', '41010000187'],
  ['41010000187', '410100900187', '41010000187'],
  ['', '72,5', '72,5'],
  ['', '410-1', '410-1'],
  // Without its comma an amount would be a thousand times as high.
  ['1234567,890', '1234567,8901', '1234567,890'],
])('a number of at most 11 characters, %p made %p, becomes %s', (shown, entered, result) => {
  expect(takeInNumber(entered, shown, 11)).toBe(result);
});

test.each([
  ['', ' 410 100 001 87\n', '41010000187'],
  ['41010', '41010 ', '41010'],
  ['', ' 410.100.001-87', '410.100.001-87'],
  ['', 'marina @exemplo.com.br ', 'marina@exemplo.com.br'],
  ['12', '12 ', '12 '],
  ['', ' Marina Tourivo', ' Marina Tourivo'],
])("a login's name, %p made %p, becomes %p", (shown, entered, result) => {
  expect(takeInLogin(entered, shown, 24)).toBe(result);
});
