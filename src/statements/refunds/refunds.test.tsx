import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { goBack, press, startOperator } from '../../app/testing';
import { addMonthsFromToday, parseDate } from '../../core/helpers/dates';
import { markStale } from '../../core/hooks/stale';
import { store } from '../../core/store';
import { openDialogs } from '../../platform/browser/dialog';
import { pressOption } from '../../platform/browser/pressOption';
import { type Periodo, setPeriodoSelecionado } from '../../ui/calendar/slice';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const lista = 'kxHub/reembolsos/lista';
const retry = /tentar novamente/i;
const around = (meses: number) => ({ dataInicial: addMonthsFromToday(-meses), dataFinal: addMonthsFromToday(meses) });
const periods = () => payloads(services, 'reembolsos/lista');
const tap = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).reverse()[0]);

/** What the picker's own button does. */
async function pick(periodo: Periodo) {
  await tap('Outro');
  await act(() => void store.dispatch(setPeriodoSelecionado(periodo)));
  await tap('Cancelar');
}

async function openList() {
  await openFunctionality('10');
  await screen.findByText('Fisioterapia');
}

describe('the list', () => {
  test('asks both services for the period, and shows the newest records of each current contract', async () => {
    await openList();
    expect(periods()).toEqual([around(6)]);
    expect(services.received('solicitacaoLista').at(-1)?.headers).toMatchObject({
      id_funcionalidade: '10',
      data_final: String(parseDate(around(6).dataFinal).getTime()),
    });
    // Only the newest of each contract show: the request of 23:30 pushes out the refund of that morning.
    expect(screen.getByText('Reembolso - Exame fora da rede')).toBeTruthy();
    expect(screen.queryByText('Exames')).toBeNull();
    expect(screen.queryByText('Do plano anterior')).toBeNull();
    expect(screen.getByText('R$ 1.500,00')).toBeTruthy();
  });

  test.each([
    ['statement', lista, 'Reembolso - Exame fora da rede'],
    ['requests', 'solicitacaoLista', 'Fisioterapia'],
  ])('shows what is left if the %s without records are answered with status 404', async (_, route, left) => {
    services.set(route, { status: 404, body: {} }, 1);
    await openFunctionality('10');
    await screen.findByText(left);
  });

  test.each([
    ['a broken statement', lista, 'errorPage'],
    ['a statement of another shape', lista, { body: { data: { contratos: 'nenhum' } } }],
    ['broken requests', 'solicitacaoLista', 'errorPage'],
  ] as const)('offers a retry after %s', async (_, route, fault) => {
    services.set(route, fault, 1);
    await openFunctionality('10');
    await tap(retry);
    await screen.findByText('Fisioterapia');
  });

  test('reloads while it is open if a new refund has been sent, and stays if the server is under maintenance', async () => {
    await openList();
    const before = periods().length;
    services.set(lista, { body: { status: false, message: 'Em manutenção' } }, 1);
    await act(() => markStale('10'));
    await waitFor(() => expect(periods()).toHaveLength(before + 1));
    await act(untilQuiet);
    expect(screen.getByText('Fisioterapia')).toBeTruthy();
  });

  test('shows the period chosen last, even if an earlier pull answers later; the next pull deselects it', async () => {
    await openList();
    const pull = async () => fireEvent(await screen.findByTestId('pull-to-refresh'), 'refresh');
    services.set(lista, { delay: 400 }, 1);
    void pull();
    await waitFor(() => expect(periods()).toHaveLength(2));
    await tap('30 dias');
    await waitFor(() => expect(screen.queryByText('Urgência odontológica')).toBeNull());
    await act(untilQuiet);
    expect(screen.queryByText('Urgência odontológica')).toBeNull();

    await pull();
    await screen.findByText('Urgência odontológica');
    expect(screen.queryByText('LIMPAR')).toBeNull();
    expect(periods()).toEqual([around(6), around(6), around(1), around(6)]);
  });

  test('stays on the screen while a chosen period loads, and keeps all records for its history', async () => {
    await openList();
    services.set(lista, { delay: 600 }, 1);
    await tap('30 dias');
    await waitFor(() => expect(periods()).toHaveLength(2));
    const older = () => screen.queryByText('Urgência odontológica', { includeHiddenElements: true });
    expect(older()).toBeTruthy();
    await waitFor(() => expect(older()).toBeNull());
    await tap('Histórico');
    await screen.findByText('Urgência odontológica');
  });

  /** Waits for the answers too, because a history that opens before them loads again itself. */
  async function returnToList() {
    const before = periods().length;
    await goBack();
    await waitFor(() => expect(periods().slice(before)).toEqual([around(1), around(6)]));
    await act(untilQuiet);
  }

  test.each([
    ['of a pill', () => tap('30 dias')],
    ['from the picker', () => pick(around(1))],
  ])(
    'keeps a period %s when the member returns from a refund or the history, and loads it again',
    async (_, choose) => {
      await openList();
      await choose();
      await waitFor(() => expect(screen.queryByText('Urgência odontológica')).toBeNull());
      await tap('Fisioterapia');
      await screen.findByText('Reembolso Pago');
      await returnToList();
      await tap('Histórico');
      await screen.findByText('Urgência odontológica');
      await returnToList();
      expect(screen.queryByText('Urgência odontológica')).toBeNull();
    },
  );

  test('renews the records for its history too if a period is picked during a renewal', async () => {
    await openList();
    services.set(lista, { delay: 1500 }, 1);
    await act(() => markStale('10'));
    await screen.findByText('Atualizando...');
    await tap('30 dias');
    await waitFor(() => expect(screen.queryByText('Urgência odontológica')).toBeNull());
    expect(periods()).toEqual([around(6), around(6), around(1), around(6)]);
    await waitFor(() => expect(screen.queryByText('Atualizando...')).toBeNull());
  });

  test('deselects a period that was refused, and a late answer to it changes nothing', async () => {
    await openList();
    services.set(lista, { status: 422, body: { message: 'Período inválido.' } }, 1);
    await tap('30 dias');
    await screen.findByText('Período inválido.');
    await tap(retry);
    await screen.findByText('Urgência odontológica');
    expect(screen.queryByText('LIMPAR')).toBeNull();

    services.set(lista, { delay: 600 }, 1);
    await tap('30 dias');
    await tap('180 dias');
    await act(untilQuiet);
    expect(screen.getByText('Urgência odontológica')).toBeTruthy();
  });

  test('shows the default period again after the member has cleared the chosen one in the picker', async () => {
    await openList();
    await pick(around(1));
    await waitFor(() => expect(screen.queryByText('Urgência odontológica')).toBeNull());
    await tap(/^\d\d\w+-\d\d\w+$/);
    await tap('LIMPAR');
    await tap('Cancelar');
    await screen.findByText('Urgência odontológica');
    expect(screen.getByText('Outro')).toBeTruthy();
  });
});

test('a history opens with its contract selected, and a period that failed can be retried', async () => {
  await openList();
  await fireEvent.press(screen.getAllByText('Ver histórico')[0]);
  await screen.findByText('Anestesia');
  expect(screen.queryByText('Urgência odontológica')).toBeNull();

  services.set(lista, 'errorPage', 1);
  await tap(/^Filtr/);
  await tap('30 dias');
  await tap(/^APLICAR/);
  await tap(retry);
  await screen.findByText('Fisioterapia');
  expect(screen.queryByText('Anestesia')).toBeNull();
  expect(periods()).toEqual([around(6), around(1), around(1)]);
});

describe('the detail', () => {
  test('needs only its id; its link opens or closes all expenses, even those pressed one by one', async () => {
    await openFunctionality('10', 3103);
    await screen.findByText('GR-3103');
    expect(payloads(services, 'reembolsos/detalhe')).toEqual([{ idReembolso: 3103 }]);
    expect(screen.getByText(/^7788120001/)).toBeTruthy();
    await tap('Despesas');
    const open = () => screen.queryAllByRole('button', { expanded: true }).length;
    await tap('Expandir todos');
    await fireEvent.press(screen.getByLabelText(/^Despesa 2,/));
    expect(open()).toBe(2);
    await tap('Recolher todos');
    expect(open()).toBe(0);
    await tap('Expandir todos');
    expect(open()).toBe(3);
    expect(screen.getAllByText(/arquivos enviados/)).toHaveLength(2);
    const totals = screen.getAllByText(/^Total /).map(({ parent }) => parent);
    const expected = [/solicitadoR.*356,75$/, /glosadoR.*71,35$/, /reembolso aprovadoR.*285,40$/];
    for (const [index, text] of expected.entries()) expect(totals[index]).toHaveTextContent(text);
  });

  test('loads again for the files of an expense whose addresses have expired', async () => {
    const answer = (file: string) => {
      const anexos = [{ descricao: 'Recibo.png', url: `${services.url}/files/zelumar/${file}.png` }];
      services.set('kxHub/reembolsos/detalhe', { body: { data: { despesas: [{ anexos }] } } });
    };
    answer('vencido');
    await openFunctionality('10', 3103);
    await tap('Despesas');
    await tap(/arquivos enviados/);
    await tap('Recibo.png');
    answer('logo');
    const before = services.received('kxHub/reembolsos/detalhe').length;
    await press('Compartilhar');
    await waitFor(() => expect(openDialogs[0]?.message).toMatch(/tente novamente/));
    await pressOption('OK');
    await waitFor(() => expect(services.received('kxHub/reembolsos/detalhe')).toHaveLength(before + 1));
    await act(untilQuiet);
    await press('Compartilhar');
    await waitFor(() => expect(shared).toEqual(['Recibo.png']));
  });

  test('opened by its id, gives way to the next one, and closes when the member opens the list', async () => {
    await openFunctionality('10', 3103);
    await screen.findByText('GR-3103');
    await openFunctionality('10', 3105);
    await screen.findByText('GR-3105');
    await openList();
    expect(screen.queryByText('GR-3105')).toBeNull();
  });

  test('shows "-" for missing or unreadable values, and a single expense in full', async () => {
    const totals = { valorTotalSolicitado: '1318,00', valorTotalGlosado: 'a apurar' };
    services.set('kxHub/reembolsos/detalhe', { body: { data: { chaveUnica: '', ...totals, despesas: [{}] } } }, 1);
    await openFunctionality('10', 3103);
    await screen.findByText('PROTOCOLO');
    expect(screen.queryByLabelText(/^Copiar/)).toBeNull();
    expect(screen.queryByText('BENEFICIÁRIO')).toBeNull();
    await tap('Despesas');
    expect(screen.getAllByText('-')).toHaveLength(5);
    expect(screen.getAllByText('R$ 1.318,00')).toHaveLength(2);
    expect(screen.queryByText(/Expandir|undefined|null|NaN/)).toBeNull();
    expect(screen.queryByLabelText(/^Despesa/)).toBeNull();
  });
});
