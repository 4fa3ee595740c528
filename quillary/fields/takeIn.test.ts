import { mask } from '../helpers/mask';
import { takeInIdentity, takeInLogin, takeInMasked, takeInNumber } from './takeIn';

const phone = '(##) #####-####';
const cpf = '###.###.###-##';

/** The text after a change, in which "|" is the caret. Without it, the caret stands at the end. */
function toChange(shown: string, marked: string) {
  const [before, behind = ''] = marked.split('|');
  return { entered: before + behind, shown, behind };
}

test.each([
  [phone, '', '+55 (91) 98765-4321', '(91) 98765-4321'],
  [phone, '(11) 91234-5678', '+55 91 98765-4321', '(91) 98765-4321'],
  [phone, '(55) 91234-5678', '5555912345678', '(55) 91234-5678'],
  // Two more digits in a full number of area code 55: at its end, in its middle and at its start
  [phone, '(55) 91234-5678', '(55) 91234-567890', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '(55) 912900|34-5678', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '90|(55) 91234-5678', '(55) 91234-5678'],
  [phone, '(55) 91234-5678', '(+55|) 91234-5678', '(55) 91234-5678'],
  // Pasted digits are cut to the free space
  [phone, '(11) 95678-12', '(11) 91234|5678-12', '(11) 91256-7812'],
  [cpf, '', '\u00a0410.100.001-87\n', '410.100.001-87'],
  [cpf, '410.100.001-87', 'CPF: 410 100 002 / 68', '410.100.002-68'],
  [cpf, '410.100.001-87', '410.9|100.001-87', '410.100.001-87'],
  ['AAA-#X##', '', ' abc - 1d23 ', 'ABC-1d23'],
  ['!A-###', 'A-123', 'A-14|23', 'A-123'],
])('through %s, %p made %p becomes %s', (pattern, shown, entered, result) => {
  expect(mask(takeInMasked(toChange(shown, entered), pattern), pattern)).toBe(result);
});

test.each([
  ['', ' 410.100.001-87', '41010000187'],
  ['', '4101000018\u00a0', '4101000018'],
  ['410.100.001', '410.100.001-87', '41010000187'],
  ['41010000187', '4101009|00187', '41010000187'],
  ['', '72,5', '72,5'],
  ['', '410-1', '410-1'],
  // As contacts hold it
  ['', '\u202a+55 48 91234\u20115678\u202c', '48912345678'],
  ['', '\u202a3222\u20111010\u202c', '3222-1010'],
  // Without its comma an amount would be a thousand times as high.
  ['1234567,890', '1234567,8901', '1234567,890'],
])('a number of at most 11 characters, %p made %p, becomes %s', (shown, entered, result) => {
  expect(takeInNumber(toChange(shown, entered), 11)).toBe(result);
});

test.each([
  ['', ' 410 100 001 87\n', '41010000187'],
  ['41010', '41010 ', '41010'],
  ['', '\u200b410.100.001\u201187', '410.100.001-87'],
  ['', 'marina @exemplo.com.br ', 'marina@exemplo.com.br'],
  ['12', '12 ', '12 '],
  ['', ' Marina Tourivo', ' Marina Tourivo'],
])("a login's name, %p made %p, becomes %p", (shown, entered, result) => {
  expect(takeInLogin(toChange(shown, entered), 24)).toBe(result);
});

test.each([
  [' Nome@exemplo.com.br ', 'nome@exemplo.com.br'],
  ['MARINA@exemplo.com.br', 'MARINA@exemplo.com.br'],
  ['Marina Tourivo ', 'Marina Tourivo '],
  ['410 100 001 87 ', '41010000187'],
])('%p says who somebody is as %p', (entered, result) => {
  expect(takeInIdentity(toChange('', entered), 255)).toBe(result);
});
