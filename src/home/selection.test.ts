import { pressingBills, readOrder } from './slots/BoletoRiruViv';
import { mapOcorrencias } from './slots/SolicitacaoRiruViv';

const bill = (idTitulo: number, id: string) => ({ idTitulo, codigoTitulo: idTitulo, situacao: { id } });
const health = { numeroContrato: '1', descricaoContrato: 'Saúde' };
const dental = { numeroContrato: '2', descricaoContrato: 'Dental' };
const bills = {
  contratos: [
    { debitos: [bill(1, 'P')] },
    { numeroContrato: '2', debitos: [bill(2, 'B')] },
    { numeroContrato: '1', debitos: [bill(3, 'P'), bill(4, 'A'), bill(5, 'A')] },
    { numeroContrato: 'former', debitos: [bill(6, 'A')] },
  ],
};

test.each([
  ['A;P', [health, dental], ['4 Saúde', '1 Sem contrato']],
  ['B;P', [dental, health], ['2 Dental', '3 Saúde', '1 Sem contrato']],
  ['A', [health], ['4']],
  ['a, p', [health, dental], ['4 Saúde', '1 Sem contrato']],
  ['vencido;aberto', [health], []],
])('the order %s picks one bill for each contract', (order, contratos, expected) => {
  const picked = pressingBills(bills, contratos, readOrder(order));
  expect(picked.map(({ idTitulo, descricaoContrato = '' }) => `${idTitulo} ${descricaoContrato}`.trim())).toEqual(
    expected,
  );
});

const request = (id_ocorrencia: number, data_atualizacao?: number | string) => ({ id_ocorrencia, data_atualizacao });
const requests = [
  { numeroContrato: '1', ocorrencias: [request(1), request(2, 900), request(3, 20)] },
  { numeroContrato: '2', ocorrencias: null },
  { numeroContrato: null, ocorrencias: [request(4, '1000')] },
];

test.each([
  [undefined, [4, 2, 3]],
  [9, [4, 2, 3, 1]],
  [0, []],
])('the latest %s requests come from all contracts', (count, expected) => {
  expect(mapOcorrencias(requests, count).map(({ id_ocorrencia }) => id_ocorrencia)).toEqual(expected);
});
