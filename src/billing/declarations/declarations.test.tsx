import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { without } from '../../../services/testing/without';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { formatToApiDateFromDate, subMonthsFromToday } from '../../core/helpers/dates';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { getPeriodoSelecionado, setPeriodoSelecionado } from '../../ui/calendar/slice';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const periodButton = 'Escolher o período de utilização';
const asked = () => payloads(services, 'declaracoes/detalhe');
const kept = { dataInicial: '2024-01-01', dataFinal: '2024-01-31' };

test('a ready declaration is requested by its id alone, and its file is named by its title', async () => {
  services.set('kxHub/declaracoes/detalhe', { body: { data: { url: `${services.url}/files/zelumar/manual.pdf` } } });
  await openFunctionality('20');
  await fireEvent.press(await screen.findByText(/^Carta de permanência/));
  await waitFor(() => expect(asked()).toEqual([{ idDeclaracao: 'portabilidade' }]));
  await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
  await press('Compartilhar');
  await waitFor(() => expect(shared).toEqual([expect.stringMatching(/^Carta de perman/)]));
});

test('a chosen period opens one document, and each retry requests the same period, also if the file itself was lost', async () => {
  const today = formatToApiDateFromDate(new Date());
  const period = { dataInicial: subMonthsFromToday(1), dataFinal: today };
  services.set('kxHub/declaracoes/detalhe', 'lost', 1);
  await openFunctionality('20');
  await press(periodButton);
  expect(getCurrentRoute()).toMatchObject({ name: 'CalendarList', params: { maxDate: today, maxMesesFuturo: 0 } });
  // What the picker's own button does.
  await act(() => void store.dispatch(setPeriodoSelecionado(period)));
  await fireEvent.press(screen.getByText('Cancelar'));
  services.set('kxHub/declaracoes/detalhe', { body: { data: { url: `${services.url}/perdido.pdf` } } }, 1);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Não foi possível carregar o documento.');
  await press('TENTAR NOVAMENTE');
  await waitFor(() => expect(asked()).toEqual(Array(3).fill({ idTipoDeclaracao: 4, ...period })));
  expect(getPeriodoSelecionado(store.getState())).toBeNull();
  await press('Voltar');
  expect(getCurrentRoute()?.name).toBe('ListaDeclaracoes');
});

test('a member without a ready declaration can still choose a period', async () => {
  await drawTabs(services, 'ivo');
  await openFunctionality('20');
  await press(periodButton);
  expect(getCurrentRoute()?.name).toBe('CalendarList');
});

test('a period that was chosen on another screen stays untouched', async () => {
  store.dispatch(setPeriodoSelecionado(kept));
  await openFunctionality('20');
  await press(periodButton);
  await fireEvent.press(screen.getByText('Cancelar'));
  expect(getCurrentRoute()?.name).toBe('ListaDeclaracoes');

  await openFunctionality('14');
  await act(() => void store.dispatch(setPeriodoSelecionado({ ...kept })));
  await openFunctionality('20');
  expect(getCurrentRoute()?.name).toBe('ListaDeclaracoes');
  expect(getPeriodoSelecionado(store.getState())).toEqual(kept);
});

test.each([
  ['no types', {}],
  ['types without declarations', { tipoDeclaracoes: [{ textoSelecaoPeriodo: periodButton }] }],
])('%s are an empty list without a period button', async (_, data) => {
  services.set('kxHub/declaracoes/lista', { body: { data } });
  await openFunctionality('20');
  await screen.findByText('Nenhuma declaração');
  expect(screen.queryByText(periodButton)).toBeNull();
});

test("a server's reason shows where the operator has written no text, and takes none of theirs away", async () => {
  services.set('kxHub/declaracoes/lista', { body: { status: false, message: 'Nenhuma declaração para este ano.' } });
  await openFunctionality('20');
  await screen.findByText(/^As declarações do seu plano aparecem aqui/);
  await press('Voltar');
  services.set('funcionalidade', { rewrite: without(/^textoErro$/) });
  await openFunctionality('20');
  await screen.findByText('Nenhuma declaração para este ano.');
});
