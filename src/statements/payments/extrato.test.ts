import { formatCompetencia, getValorCentavos, getValorDecimal, mapExtratoPagamento } from './extrato';

test.each([
  ['2022-12', '2022 - Dezembro'],
  ['2024-03-15', '2024 - Março'],
  ['2024-13', '2024'],
  [undefined, ''],
])('the competence %p reads %p', (competencia, title) => {
  expect(formatCompetencia(competencia)).toBe(title);
});

test('a payment shows its date, or "-" if the date is missing or unreadable', () => {
  const periodos = [{ dataPagamento: '2024-02-01' }, { dataPagamento: 'ontem' }, {}];
  expect(mapExtratoPagamento({ competencias: [{ ano: 2024, mes: '01', periodos }, { mes: 2 }] })).toEqual([
    { nome: '2024 - Janeiro', data: ['01/02/2024', '-', '-'].map((dataPagamento) => ({ dataPagamento })) },
    { nome: 'Fevereiro', data: [] },
  ]);
});

test.each([
  ['1.234,56', '1.234', '56'],
  ['10', '10', '00'],
  [',5', '0', '5'],
  ['', 0, 0],
])('the amount %p splits into %p and %p', (valor, reais, centavos) => {
  expect([getValorDecimal(valor), getValorCentavos(valor)]).toEqual([reais, centavos]);
});
