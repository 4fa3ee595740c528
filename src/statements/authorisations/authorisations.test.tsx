import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { without } from '../../../services/testing/without';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { startOperator } from '../../app/testing';
import { subMonthsFromToday } from '../../core/helpers/dates';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const guide = { full: 4401, bare: 4402 };
const tap = async (text: string) => fireEvent.press(await screen.findByText(text));

test('the periods of the list end today', async () => {
  const untilToday = (meses: number) => ({ dataInicial: subMonthsFromToday(meses), dataFinal: subMonthsFromToday(0) });
  await openFunctionality('31');
  await screen.findByText('Tratamento de canal');
  expect(screen.queryByText('Nova Solicitação')).toBeNull();
  await tap('30 dias');
  await screen.findAllByText('Nenhuma autorização neste contrato.');
  expect(payloads(services, 'autorizacoes/lista')).toEqual([untilToday(6), untilToday(1)]);
});

test('a notification opens a guide with procedures and attachments; the next one opens another guide', async () => {
  await openFunctionality('31', guide.full);
  await screen.findByText('A7K4401');
  await fireEvent.press(screen.getAllByText('Expandir todos')[0]);
  expect(screen.getAllByText('Recolher todos')).toHaveLength(2);
  expect(screen.getAllByRole('button', { expanded: true })).toHaveLength(5);
  expect(screen.queryByText('Quant. Executada')).toBeNull();

  await tap('Anexos');
  await screen.findByText('Justificativa clínica');
  expect(screen.getByText('Nenhum anexo')).toBeTruthy();

  await openFunctionality('31', guide.bare);
  await screen.findByText('22004402');
  await tap('Anexos');
  await screen.findByText('Este pedido veio sem documentos.');
});

test('where the operator has written no text for a guide without attachments, the server says why', async () => {
  services.set('funcionalidade', { rewrite: without(/^textoVazioTabAnexos$/) });
  services.set('kxHub/autorizacoes/anexos', { body: { status: false, message: 'Nenhum laudo foi enviado.' } });
  await openFunctionality('31');
  await tap('Tratamento de canal');
  await tap('Anexos');
  await screen.findByText('Nenhum laudo foi enviado.');
});

test('a guide without protocol, code and requester shows the rest, and its PDF is named by its subject', async () => {
  await openFunctionality('31', guide.bare);
  await screen.findByText('SENHA');
  expect(screen.getAllByLabelText(/^Copiar/)).toHaveLength(1);
  expect(screen.queryByText(/^(PROTOCOLO|SOLICITANTE)$/)).toBeNull();
  expect(screen.getByText('PRESTADOR')).toBeTruthy();

  services.set('kxHub/autorizacoes/pdf', { body: { data: {} } }, 1);
  await tap('Baixar a guia');
  const retry = await screen.findByText(/tentar novamente/i);
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
  await fireEvent.press(retry);
  await fireEvent.press(await screen.findByLabelText('Compartilhar'));
  await waitFor(() => expect(shared).toEqual([expect.stringMatching(/^Resson.ncia.do.joelho_\d+\.pdf$/)]));
});

test('a guide whose address has expired is shared at the second press', async () => {
  await openFunctionality('31', guide.full);
  const expired = { url: `${services.url}/files/zelumar/vencido.pdf` };
  services.set('kxHub/autorizacoes/pdf', { body: { data: expired } }, 1);
  await tap('Baixar a guia');
  await fireEvent.press(await screen.findByLabelText('Compartilhar'));
  await screen.findByText(/^Não foi possível carregar o arquivo/);
  await waitFor(() => expect(payloads(services, 'autorizacoes/pdf')).toHaveLength(2));
  await tap('Entendi');
  await waitFor(() => expect(screen.getByLabelText('Compartilhar')).toBeEnabled());
  await fireEvent.press(screen.getByLabelText('Compartilhar'));
  await waitFor(() => expect(shared).toHaveLength(1));
});
