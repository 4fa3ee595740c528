import type { RegistroCoparticipacao } from '../types';
import { formatValorColuna, formatValorMonetario, somaValorCoparticipacao } from './amounts';
import { mapListaByContrato } from './contracts';
import { mapKeys } from './grouping';
import { buildPayloadGrafico, buildPayloadRiruViv } from './shares';
import { buildPayloadExtratoCoparticipacao } from './statement';

const reais = (valorCoparticipacao?: number | string, quantidade?: number | string | null) => ({
  valorCoparticipacao,
  quantidade,
});
const cents = (valorTotalCoparticipacao: number | string) => ({ valorTotalCoparticipacao, ...reais(1, 3) });

test.each([
  ['unit values count their quantity', [reais(12.5, 3), reais(7.25, 2)], 1, 'R$ 52,00', '52,00'],
  ['only the sum is rounded', [reais(0.125), reais(0.125)], undefined, 'R$ 0,25', '0,25'],
  ['a half goes away from zero', [reais(-0.125)], 1, 'R$ -0,13', '-0,13'],
  [
    'texts and gaps',
    [reais('1000.5', '2'), reais(undefined, 2), reais(4, null), reais(9, 0)],
    1,
    'R$ 2.005,00',
    '2.005,00',
  ],
  ['Brazilian texts', [reais('R$ 1.318,00'), reais('12,5', '2,0')], 1, 'R$ 1.343,00', '1.343,00'],
  ['one unreadable amount makes the sum unknown', [reais(10), reais('a apurar')], 1, 'R$ -', ''],
  ['also in cents', [cents(10), cents('a apurar')], 2, 'R$ -', ''],
  ['no negative zero', [reais(0.3), reais(-0.1), reais(-0.2)], 1, 'R$ 0,00', '0,00'],
  ['cents ignore the quantity', [cents(1250), cents('3399')], 2, 'R$\u00a046,49', '46,49'],
  ['cents keep their sign in a column only', [cents(-500)], 2, 'R$\u00a05,00', '-5,00'],
  ['the text "2" is version 1', [cents(1250)], '2', 'R$ 3,00', '3,00'],
])('sums: %s', (_, lista, versao, monetario, coluna) => {
  const soma = somaValorCoparticipacao(lista, versao);
  expect([formatValorMonetario(soma, versao), formatValorColuna(soma, versao)]).toEqual([monetario, coluna]);
});

test('7 and "7" are different keys; each key comes once, in order of first appearance', () => {
  const lista = [7, '7', 0, '', undefined, 7, 0, undefined].map((id) => ({ id }));
  expect(mapKeys(lista, 'id')).toEqual([7, '7', 0, '', undefined]);
});

const extrato: RegistroCoparticipacao[] = [
  { idContrato: 7, chaveUnica: 'a', nomeBeneficiario: 'Ana', idTipoUsuario: 'T', idTipoServico: 1, ...reais(1) },
  { idContrato: '7', chaveUnica: 'a', nomeBeneficiario: 'Ana', idTipoServico: 1, ...reais(200) },
  { idContrato: 7, nomeBeneficiario: 'Beto', idTipoUsuario: 'X', idTipoServico: 1, ...reais(30) },
  { idContrato: 7, chaveUnica: 'a', idTipoServico: 2, valorServico: 10, ...reais(2, 2) },
];

test('a person with two contracts has a separate sum in each', () => {
  expect(mapListaByContrato(extrato)).toMatchObject([
    {
      idContrato: 7,
      valorTotal: 35,
      data: [
        { tipoUsuario: 'Titular', valorTotal: 5 },
        { tipoUsuario: '', valorTotal: 30 },
      ],
    },
    { idContrato: '7', valorTotal: 200, data: [{ chaveUnica: 'a', valorTotal: 200 }] },
  ]);
});

test.each([
  ['a contract by service type', undefined, 2, undefined, [31, 4], ['Ana', 'Beto'], 20],
  ['a contract, where the text "2" is no grouping', undefined, '2', undefined, [5, 30], ['Ana', 'Beto'], 20],
  ['one person', { chaveUnica: 'a' }, 1, 'Ana', [5], ['Ana'], 20],
  ['the person without a key', { chaveUnica: undefined }, 1, 'Beto', [30], ['Beto'], 0],
])('the statement of %s', (_, beneficiario, agrupamento, nomeBeneficiario, secoes, pessoas, valorTotalServico) => {
  expect(buildPayloadExtratoCoparticipacao({ extrato }, 7, beneficiario, agrupamento)).toMatchObject({
    nomeBeneficiario,
    valorTotalServico,
    listaExtrato: secoes.map((totalCoparticipacao) => ({ totalCoparticipacao })),
    totalPorGrupo: pessoas.map((title) => ({ title })),
  });
});

const porTipo = (valores: number[]) =>
  valores.map((valor, index) => ({ idTipoServico: index, descricaoTipoServico: 'ABCDEF'[index], ...reais(valor) }));
const six = [3, 50, 1, 10, 30, 6];

test.each([
  [six, undefined, 5, 'B - 50%:50, E - 30%:30, D - 10%:10, F - 6%:6, A - 3%:3'],
  [six, undefined, 7, 'B - 50%:50, E - 30%:30, D - 10%:10, Outros - 9%:9'],
  [six, '3', '7', 'B - 50%:50, E - 30%:30, Outros:19'],
  [six, 1, undefined, 'Outros:99'],
  [[8], 1, undefined, 'A - 100%:100'],
  [[10.2, 10.4, 42.5, 36.9], 0, undefined, 'C - 43%:43, D - 37%:37, A - 10%:10, B - 10%:10'],
  [[54, -54], 5, 5, ''],
])('the chart of %j with at most %s slices of at least %s', (valores, maximo, minimo, fatias) => {
  const { data } = buildPayloadGrafico(porTipo(valores), 2, maximo, minimo);
  expect(data.map(({ name, y }) => `${name}:${y}`).join(', ')).toBe(fatias);
});

test.each([
  [[3.1, 50, 0.7, 10, 30, 6.2], 'B:50, E:30, D:10, Outros:9.3'],
  [[2, 95, 3], 'B:95, C:3, A:2'],
  [[54, -54], ''],
  [[], undefined],
])('the home summary of %j', (valores, entradas) => {
  const { data } = buildPayloadRiruViv(porTipo(valores), 2, 3);
  expect(data?.map(({ name, valor }) => `${name}:${valor}`).join(', ')).toBe(entradas);
});
