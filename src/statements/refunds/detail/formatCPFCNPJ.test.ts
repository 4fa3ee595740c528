import { formatCPFCNPJ } from './formatCPFCNPJ';

test.each([
  [undefined, ''],
  ['não informado', ''],
  ['1234', '123.4'],
  ['1234567890', '123.456.789-0'],
  ['123 456 789/01', '123.456.789-01'],
  ['123456780001', '12.345.678/0001'],
  ['12345678000195', '12.345.678/0001-95'],
  ['123456780001951', '12.345.678/0001-951'],
  ['12.ABC.345/01DE35', '12.ABC.345/01DE-35'],
])('%s is shown as "%s"', (valor, expected) => expect(formatCPFCNPJ(valor)).toBe(expected));
