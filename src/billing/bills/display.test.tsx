import { screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { draw } from '../../ui/testing';
import { ValorItem, VencimentoItem } from './cells';
import * as rules from './rules';
import { getValor } from './rules';

beforeAll(() => composeApplication());

test.each([
  [1234.5, '1234', '50'],
  ['89.9', '89', '90'],
  [9.999, '10', '00'],
  [undefined, '0', '00'],
  ['1318,00', '1318', '00'],
  ['a consultar', '-', undefined],
])('the big amount of %s', (valor, inteiro, centavos) => {
  expect(getValor(valor)).toEqual({ inteiro, centavos });
});

const bill = { idTitulo: 1, codigoTitulo: 1, dataVencimento: '2024-03-01', valor: 0 };
const updated = { ...bill, dataVencimentoAtualizado: '2024-03-05', valorAtualizado: 1234.5 };

test.each([
  [null, updated, 'Vencimento|01/03/2024|Valor|R$ 0,00'],
  [undefined, updated, 'Vencimento|01/03/2024|Valor|R$ 0,00'],
  [2, updated, 'Venc. atualizado|05/03/2024|Valor atualizado|R$ 1.234,50'],
  [2, { ...bill, valorAtualizado: null }, 'Venc. atualizado|-|Valor atualizado|R$ '],
  [3, bill, 'Vencimento|01/03/2024|Venc. atualizado|-|Valor|R$ 0,00|Valor atualizado|-'],
  [4, updated, ''],
])('the cells in mode %s', async (mode, item, expected) => {
  await draw(
    <>
      <VencimentoItem item={item} exibicaoVencimento={mode} />
      <ValorItem item={item} exibicaoValor={mode} />
    </>,
  );
  expect(
    screen
      .queryAllByText(/./)
      .map(({ props }) => props.children)
      .join('|'),
  ).toBe(expected);
});

const allOn = { visualizarBoletoEmPdf: true, visualizarResumoCobranca: true, visualizarComprovantePagamento: true };

test.each([
  ['B', 'P', allOn, true, 'line pdf summary'],
  ['B', 'A', allOn, true, 'line pdf summary'],
  ['B', 'B', allOn, true, 'summary receipt paidOn'],
  ['D', 'A', allOn, true, 'summary'],
  ['C', 'B', allOn, true, 'summary receipt paidOn'],
  ['B', 'P', {}, true, 'line'],
  ['B', 'B', {}, true, 'paidOn'],
  ['B', 'P', allOn, false, 'line'],
  ['B', 'B', allOn, false, 'paidOn'],
])('what charge type %s in situation %s offers (%#)', (tipo, situacao, parametros, ativo, expected) => {
  const debito = {
    tipoCobranca: { id: tipo },
    situacao: { id: situacao },
    dataPagamento: '2024-03-01',
    boletoPdf: { ativo },
    resumoCobranca: { ativo },
    comprovantePagamento: { ativo },
  };
  const offered = [
    rules.exibirComponentBoleto(debito) && 'line',
    rules.visualizarBoletoPdf(parametros, debito) && 'pdf',
    rules.visualizarResumoCobranca(parametros, debito) && 'summary',
    rules.visualizarComprovante(parametros, debito) && 'receipt',
    rules.exibirDataPagamento(debito) && 'paidOn',
  ];
  expect(offered.filter(Boolean).join(' ')).toBe(expected);
});
