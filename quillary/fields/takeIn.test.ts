import { mask } from '../helpers/mask';
import { takeIn } from './takeIn';

const phone = '(##) #####-####';

test.each([
  ['', '+55 (91) 98765-4321', '(91) 98765-4321'],
  ['(11) 91234-5678', '+55 91 98765-4321', '(91) 98765-4321'],
  ['(55) 91234-5678', '5555912345678', '(55) 91234-5678'],
  // Two more digits in a full number of area code 55: at its end, in its middle and at its start
  ['(55) 91234-5678', '(55) 91234-567890', '(55) 91234-5678'],
  ['(55) 91234-5678', '(55) 91290034-5678', '(55) 91234-5678'],
  ['(55) 91234-5678', '90(55) 91234-5678', '(55) 91234-5678'],
  ['(55) 91234-5678', '(+55) 91234-5678', '(55) 91234-5678'],
  // Pasted digits are cut to the free space
  ['(11) 95678-12', '(11) 912345678-12', '(11) 91256-7812'],
])('%s made %s becomes %s', (shown, entered, result) => {
  expect(mask(takeIn(entered, shown, phone.length), phone)).toBe(result);
});
