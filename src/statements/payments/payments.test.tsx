import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inMonths } from '../../../services/helpers/dates';
import type { Services } from '../../../services/index';
import { without } from '../../../services/testing/without';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { press, startOperator, tapButton } from '../../app/testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services, 'heloisa'));
afterAll(() => services.close());

const chavePagamento = `${inMonths(-1).slice(0, 7)}-P`;
const answer = (path: string, data?: object) => services.set(`kxHub/pagamentos/${path}`, { body: { data } });

async function pickContract() {
  // The stack has no screen for a single record, so the id 123 must open the list too.
  await openFunctionality('503', 123);
  await tapButton(/Zelumar Cooperados/);
}

async function openPayment() {
  await pickContract();
  await tapButton(/Produção mensal/);
}

test('a payment opens the transactions behind one of its values, and its PDF', async () => {
  await openPayment();
  await press('Créditos e descontos');
  await screen.findByText('TOTAL CRÉDITOS');
  expect(screen.queryByRole('button', { name: /Plantões/ })).toBeNull();
  await tapButton(/Tributos retidos/);
  await screen.findByText('Retido na fonte');
  expect(payloads(services, 'pagamentos/transacoes')).toEqual([{ codigoRegistro: `${chavePagamento}:3` }]);

  await press('Voltar');
  await press('Voltar');
  await press('Extrato analítico em PDF');
  await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
  await press('Compartilhar');
  await waitFor(() => expect(shared).toEqual([expect.stringContaining(chavePagamento)]));
});

test('a production item shows only the fields that have a value', async () => {
  const item = { numeroGuia: 7, procedimento: { codigo: 55 }, quantidadeCh: 0, valorCh: 12.5, coparticipacaoNoAto: 0 };
  answer('producao', { producao: [item, { numeroGuia: 7, servico: { descricao: 'Avulso' } }] });
  await openPayment();
  await press('Relatório de produção');
  await screen.findByText('Avulso');
  expect(screen.queryByText(/Quant\./)).toBeNull();
  await fireEvent.press(screen.getByText('Cód. 55'));
  await screen.findByText('R$ 12,50');
  expect(screen.queryByText(/Quantidade|coparticipação no ato|Tipo de serviço/)).toBeNull();
});

test('a summary and a detail with missing values show the others, and one that is gone says why', async () => {
  services.set('kxHub/pagamentos/resumo', { body: { status: false, message: 'Este pagamento foi estornado.' } });
  await openPayment();
  await screen.findByText('Este pagamento foi estornado.');
  answer('resumo', { resumo: {} });
  answer('detalhe', { registros: [{ valorTotal: 3 }, { valores: [{ titulo: 'Avulso' }] }] });
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Data do pagamento');
  expect(screen.queryByText(/undefined|NaN|Observações/)).toBeNull();
  await press('Créditos e descontos');
  await screen.findByText('R$ 3,00');
  expect(screen.getByText('Avulso')).toBeTruthy();
  expect(screen.queryByText(/undefined|NaN/i)).toBeNull();

  answer('producao');
  await press('Voltar');
  await press('Relatório de produção');
  await screen.findByText('Exibindo 0 itens');
});

test('where the operator has written no text for an empty list, the server says why', async () => {
  services.set('funcionalidade', { rewrite: without(/^textoVazio$/) });
  services.set('kxHub/pagamentos/extrato', { body: { status: false, message: 'Nenhum repasse neste ano.' } });
  await pickContract();
  await screen.findByText('Nenhum repasse neste ano.');
});

test("a failure shows the operator's title, and the retry keeps the chosen contract", async () => {
  services.set('kxHub/pagamentos/extrato', { status: 503, body: { message: 'Volte mais tarde.' } }, 1);
  await pickContract();
  await screen.findByText('Pagamentos indisponíveis');
  expect(screen.getByText('Volte mais tarde.')).toBeTruthy();

  answer('extrato', { competencias: [{ ano: 2024, mes: 1, periodos: [] }] });
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Nenhum pagamento');
  expect(payloads(services, 'pagamentos/extrato')).toEqual(
    Array(2).fill({ contrato: { numeroContrato: '0410-555001' } }),
  );
});
