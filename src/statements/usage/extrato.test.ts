import { buildExtrato, mapListaByTipoAgrupamento, somaValorTotal } from './extrato';
import type { RegistroUtilizacao } from './types';

test.each<[string, RegistroUtilizacao[], string]>([
  ['the unit value is rounded first', [{ valorServico: 0.125, quantidade: 2 }], '0.26'],
  ['halves go upwards', [{ valorServico: -0.125, quantidade: 2 }], '-0.24'],
  ['the quantity is not rounded', [{ valorServico: 10, quantidade: 0.5 }], '5.00'],
  ['texts count as their numbers', [{ valorServico: '12.5', quantidade: '3' }], '37.50'],
  ['no quantity is one, no amount is nothing', [{ valorServico: 0.1 }, { quantidade: 4 }], '0.10'],
])('in a sum, %s', (_, data, total) => {
  expect(somaValorTotal([{ data }])).toBe(total);
});

const lista: RegistroUtilizacao[] = [
  { chaveUnica: 1, nomeBeneficiario: 'Ana', idTipoUsuario: 'T', descricaoTipoServico: 'Outros', valorServico: 1 },
  { chaveUnica: '1', nomeBeneficiario: 'Bia', idTipoServico: 0, descricaoTipoServico: 'Exames', valorServico: 2 },
  { chaveUnica: 1, nomeBeneficiario: 'Ana Maria', descricaoTipoServico: 'Avulsos', valorServico: 4 },
];

test.each([
  [undefined, ['Ana|Titular|5.00', 'Bia||2.00']],
  ['2', ['Ana|Titular|5.00', 'Bia||2.00']],
  [2, ['Outros||5.00', 'Exames||2.00']],
])('the grouping kind %p', (agrupamento, expected) => {
  const sections = mapListaByTipoAgrupamento(lista, agrupamento);
  expect(sections.map(({ title, subtitle, totalPorGrupo }) => [title, subtitle, totalPorGrupo].join('|'))).toEqual(
    expected,
  );
});

test('the requested period fills in only the dates that the answer lacks', () => {
  const periodo = { dataInicial: '2024-03-01', dataFinal: '2024-03-31' };
  expect(buildExtrato({ extrato: [], dataInicioPeriodoApuracao: '2024-02-26' }, periodo, 1)).toMatchObject({
    dataInicioPeriodoApuracao: '2024-02-26',
    dataFimPeriodoApuracao: '2024-03-31',
  });
});
