import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inMonths } from '../../../services/helpers/dates';
import type { Services } from '../../../services/index';
import { fromThe21st } from '../../../services/testing/fromThe21st';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { press, startAtTen, startOperator } from '../../app/testing';
import { setConfigFuncionalidadeSuccess } from '../../core/functionalityConfig/slice';
import { store } from '../../core/store';
import { getPeriodoSelecionado, setPeriodoSelecionado } from '../../ui/calendar/slice';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterEach(() => jest.useRealTimers());
afterAll(() => services.close());

const route = 'kxHub/utilizacao/extrato';
const asked = () => payloads(services, 'utilizacao/extrato');
const month = (months: number) => ({ dataInicial: inMonths(months), dataFinal: inMonths(months, 31) });
const period = { dataInicial: '2024-03-10', dataFinal: '2024-03-20' };

async function openPicker() {
  await press('Histórico de utilização');
  await press('Selecionar período…');
}

test('a card shows unit value times quantity, its detail the unit value; a reload reopens the alert', async () => {
  const record = { idContrato: '0410-990345', descricaoProcedimento: 'Gaze', valorServico: 0.125, quantidade: 2 };
  const data = { extrato: [record], alerta: 'Em apuração', dataInicioPeriodoApuracao: '2024-03-01' };
  services.set(route, { body: { data } });
  await openFunctionality('55', 123);
  await press('Fechar aviso');
  expect(screen.getAllByText('R$ 0,26')).toHaveLength(2);

  await fireEvent.press(screen.getByText('0,25'));
  for (const text of ['Zelumar Sorriso', '2,00 unidades', 'R$ 0,13']) await screen.findByText(text);
  await press('Voltar');
  expect(screen.queryByText('Em apuração')).toBeNull();

  await press('Mês anterior');
  await screen.findByText('Em apuração');
  expect(asked()).toEqual([month(0), { dataInicial: '2024-02-01', dataFinal: '2024-02-29' }]);
});

test.each([
  [20, [0, -1, -2, -1, 0]],
  [21, [0, -1, -2, -1, 0, 1]],
])('on day %i, statements from the 21st to the 20th follow one another up to the newest', async (today, months) => {
  startAtTen();
  jest.setSystemTime(new Date().setDate(today));
  services.set(route, { rewrite: fromThe21st });
  await openFunctionality('55');
  for (const [index, to] of months.entries()) {
    if (index > 0) await press(to < months[index - 1] ? 'Mês anterior' : 'Próximo mês');
    await act(untilQuiet);
  }
  expect(asked()).toEqual(months.map(month));
  expect(screen.getByLabelText('Próximo mês')).toBeDisabled();
});

test('a failed month keeps the month band and offers no PDF, and the retry requests the month again', async () => {
  await openFunctionality('55');
  await screen.findByText('Total do período');
  services.set(route, 'down', 1);
  await press('Mês anterior');
  await screen.findByText('TENTAR NOVAMENTE');
  expect(screen.getByLabelText('Próximo mês')).toBeEnabled();
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Total do período');
  expect(asked()).toEqual([month(0), month(-1), month(-1)]);
});

test('a newly loaded configuration brings the screen back to the current month', async () => {
  await openFunctionality('55');
  await press('Mês anterior');
  await screen.findByText('Total do período');
  const data = { ...store.getState().configFuncionalidade55?.data, parametros: {} };
  await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('55', data)));
  await waitFor(() => expect(asked()).toEqual([month(0), month(-1), month(0)]));
  await screen.findByText(/^Periodo/);
  // There is no amount either.
  expect(screen.queryByText('Total')).toBeNull();
});

test('an answer without a list shows the empty texts, and no total', async () => {
  services.set(route, { body: { data: { alerta: 'Em apuração' } } });
  await openFunctionality('55');
  await screen.findByText('Nenhum utilização encontrada!');
  expect(screen.queryByText(/Total do período|Em apuração/)).toBeNull();
});

test('a period picked on this screen is loaded and shared; one picked on another screen is ignored', async () => {
  store.dispatch(setPeriodoSelecionado({ dataInicial: '2024-01-01', dataFinal: '2024-01-31' }));
  await openFunctionality('55');
  await openPicker();
  await fireEvent.press(screen.getByText('Cancelar'));

  services.set(route, { body: { data: { extrato: [{ descricaoProcedimento: 'Gaze' }] } } });
  await openPicker();
  // What the picker's own button does.
  await act(() => void store.dispatch(setPeriodoSelecionado(period)));
  await fireEvent.press(screen.getByText('Cancelar'));
  await screen.findByText('Gaze');
  expect(screen.getByText('10/03/2024 a 20/03/2024')).toBeTruthy();
  expect(asked()).toEqual([month(0), period]);
  expect(getPeriodoSelecionado(store.getState())).toBeNull();

  await press('Compartilhar');
  await waitFor(() => expect(shared).toEqual([expect.stringContaining('2024-03-10_2024-03-20')]));
});
