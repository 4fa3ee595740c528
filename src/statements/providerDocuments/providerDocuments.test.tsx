import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads, shared } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { getConfigurador, getTabBar, updateConfigSuccess } from '../../core/config';
import { setConfigFuncionalidadeSuccess } from '../../core/functionalityConfig/slice';
import { store } from '../../core/store';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services, 'heloisa'));
afterAll(() => services.close());

test("the income report asks for a person at each opening, and loads that person's contract", async () => {
  await openFunctionality('500');
  const person = await screen.findByRole('button', { name: /Heloísa/ });
  expect(payloads(services, 'rendimentos/lista')).toEqual([]);
  await fireEvent.press(person);
  await fireEvent.press(await screen.findByText(/^Comprovante anual/));
  expect(payloads(services, 'rendimentos/lista')).toEqual([{ contrato: { numeroContrato: '0410-555001' } }]);

  await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
  await press('Compartilhar');
  await waitFor(() => expect(shared).toEqual([expect.stringMatching(/^Comprovante.anual/)]));

  await press('Voltar');
  await press('Voltar');
  await openFunctionality('500');
  await screen.findByText('De quem é o informe?');
});

test('a press on the tab that is already open asks for a person again, a change of tabs does not', async () => {
  const config = getConfigurador(store.getState());
  const tabs = ['500', '501'].map((id) => ({ id, nome: `Aba ${id}` }));
  store.dispatch(updateConfigSuccess({ ...config, tabBar: [...getTabBar(store.getState()), ...tabs] }));
  await drawTabs(services, 'heloisa');
  const pressTab = (id: string) => fireEvent.press(screen.getByText(`Aba ${id}`));
  await pressTab('500');
  await fireEvent.press(await screen.findByRole('button', { name: /Heloísa/ }));
  await screen.findByText(/^Comprovante anual/);
  await pressTab('501');
  await screen.findByText(/Termo de subscrição/);
  await pressTab('500');
  await screen.findByText(/^Comprovante anual/);
  await pressTab('500');
  await screen.findByText('De quem é o informe?');
  expect(screen.queryByText(/^Comprovante anual/)).toBeNull();
  store.dispatch(updateConfigSuccess(config));
});

test('the capital quota asks for no person, lists types without documents, and can disable its cards', async () => {
  await openFunctionality('501');
  await screen.findByRole('button', { name: /Termo de subscrição/ });
  expect(screen.getByText('Resgates')).toBeTruthy();

  const data = { ...store.getState().configFuncionalidade501?.data, parametros: { apresentaDetalhe: false } };
  await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('501', data)));
  expect(screen.getByText(/Termo de subscrição/)).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Termo de subscrição/ })).toBeNull();
});

test('if no type has a document, the empty view shows', async () => {
  services.set('kxHub/cota-capital/lista', { body: { data: { tipoRegistros: [{ nome: 'Resgates' }] } } });
  await openFunctionality('501');
  await screen.findByText('Nenhuma item disponível');
  expect(screen.queryByText('Resgates')).toBeNull();
  await press('Voltar');
  services.set('kxHub/cota-capital/lista', { body: { status: false, message: 'Nenhuma cota subscrita.' } });
  await openFunctionality('501');
  await screen.findByText('Nenhuma cota subscrita.');
});
