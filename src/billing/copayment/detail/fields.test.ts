import { EnumTipoDados, formatByType } from './fields';

const { valor, quantidade, data, tipoBeneficiario } = EnumTipoDados;

test.each([
  [valor, -5, 1, 'R$ -5,00'],
  [valor, -123456, 2, 'R$\u00a01.234,56'],
  [valor, undefined, 1, 'R$ '],
  [valor, null, 2, ''],
  [quantidade, 1, 1, '1,00 unidade'],
  [quantidade, 1.5, 1, '1,50 unidades'],
  [quantidade, undefined, 1, ' unidade'],
  [data, '2024-03-01', 1, '01/03/2024'],
  [data, null, 1, ''],
  [tipoBeneficiario, 'A', 1, 'Agregado'],
  [tipoBeneficiario, 'X', 1, ''],
  [undefined, 0, 1, '0'],
  [undefined, null, 1, ''],
])('type %s of %p in version %i reads %p', (tipo, value, versao, text) => {
  expect(formatByType(tipo, value, versao)).toBe(text);
});
